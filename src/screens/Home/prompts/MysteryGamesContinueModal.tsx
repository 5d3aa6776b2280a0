import { StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Divider } from '@/components/controls/Divider/Divider';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useIsInFront } from '@/hooks/useIsInFront';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { DuelSummary } from './DuelSummary';
import type { DuelId } from './MysteryGamesContinueIcon';

type Props = { isVisible: boolean; onClose: () => void; onChoose: (id: DuelId) => void };

/** Lets the player choose which of two unfinished duels comes first. */
export function MysteryGamesContinueModal({ isVisible, onClose, onChoose }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const isInFront = useIsInFront();
  const likes = usePreventDoubleClick(() => onChoose(MYSTERY_GAMES.mysteryLikes), 3000);
  const royal = usePreventDoubleClick(() => onChoose(MYSTERY_GAMES.nftRoyal), 3000);
  const row = (slug: DuelId, onPress: () => void) => (
    <Touchable disabled={likes.disabled || royal.disabled} onPress={onPress} style={styles.row}>
      <DuelSummary
        slug={slug}
        title={t(`HomeScreen.GamesBlock.games.${slug}.title`)}
        text={t(`HomeScreen.GamesBlock.games.${slug}.text`)}
      />
      <Icon name="arrowRightSecondary" color="secondary" />
    </Touchable>
  );
  return (
    <ModalBottom
      isVisible={isVisible && isInFront}
      onClose={onClose}
      label={t('HomeScreen.MysteryGamesContinueModal.title')}
      modalHeight={550}
    >
      <View style={styles.content}>
        <BlockHeader
          title={t('HomeScreen.MysteryGamesContinueModal.title')}
          text={t('HomeScreen.MysteryGamesContinueModal.text')}
        />
        <View style={stylesContainerWithBorderDefault(theme)}>
          {row(MYSTERY_GAMES.mysteryLikes, likes.onClick)}
          <Divider customStyles={styles.line} />
          {row(MYSTERY_GAMES.nftRoyal, royal.onClick)}
        </View>
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(32) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  line: { marginVertical: 16 },
});
