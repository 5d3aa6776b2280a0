import ComingSoon from '@assets/scenes/mystery-box-coming-soon.svg';
import Closed from '@assets/scenes/mystery-box-sale-closed.svg';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** Boxes will be sold. */
export function MysteryBoxComingSoon({ endOfTime, onEnd }: { endOfTime: string; onEnd: () => void }) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <View style={styles.block}>
      <BlockHeader
        type="emptyState"
        emptyStateIcon={<ComingSoon />}
        title={t('mysteryBoxes.comingSoon.title')}
        text={t('mysteryBoxes.comingSoon.text')}
      />
      <View style={themed.time}>
        <TypoText type="SUBHEAD_SMALL_SEMIBOLD">{t('mysteryBoxes.comingSoon.timer')}</TypoText>
        <TimerWithCaptions endOfTime={endOfTime} onEnd={onEnd} />
      </View>
    </View>
  );
}

/** Nobody knows when boxes will be sold again. */
export function MysteryBoxSaleClosed() {
  const { t } = useTexts();
  return (
    <View style={styles.block}>
      <BlockHeader
        type="emptyState"
        emptyStateIcon={<Closed />}
        title={t('mysteryBoxes.saleClosed.title')}
        text={t('mysteryBoxes.saleClosed.text')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: verticalScale(24),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(24),
  },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    time: { ...stylesContainerWithBorderDefault(theme), alignItems: 'center', gap: verticalScale(8) },
  });
