import Picture from '@assets/scenes/update-app.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CircleDivider } from '@/components/controls/Divider/Divider';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import type { Language } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { appVersion, isWeb } from '@/utils/env';
import { type UpdateBlockData, UPDATES_DATA, type UpdateText } from './updates';

function UpdateBlock({ block }: { block: UpdateBlockData }) {
  const { locale } = useTexts();
  const themed = useThemedStyles(createStyles);
  const say = (text: UpdateText) => text[locale as Language] || text.en;
  return (
    <View style={themed.card}>
      <TypoText type="SUBHEAD_BIG_BOLD">{say(block.title)}</TypoText>
      {block.data.map(text => (
        <View key={text.en} style={styles.row}>
          <CircleDivider />
          <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" flex>
            {say(text)}
          </TypoText>
        </View>
      ))}
    </View>
  );
}

/** What is new in the running version. */
export function UpdateAppScreen({ route }: ScreenProps<typeof ROUTES.UPDATE_APP>) {
  const { t } = useTexts();
  const { navigateToTasks } = useNavigation();
  const closeAnd = useCloseAnd();

  return (
    <ModalPage title={t('updateModal.screen.screenTitle')}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture />}
          title={t('updateModal.screen.title')}
          text={t('updateModal.screen.text', { version: isWeb ? '' : ` ${appVersion}` })}
        />
        {UPDATES_DATA.map(block => (
          <UpdateBlock key={block.title.en} block={block} />
        ))}
      </ScrollView>
      <ButtonsBottom
        safe
        title={t('updateModal.screen.button')}
        onPress={() => closeAnd(() => navigateToTasks(route.params?.reset))}
      />
    </ModalPage>
  );
}

const styles = StyleSheet.create({
  content: { padding: scale(20), gap: verticalScale(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(8) },
  });
