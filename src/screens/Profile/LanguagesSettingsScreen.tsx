import { StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { LanguageOptions } from './components/LanguageOptions';

export function LanguagesSettingsScreen() {
  const { t } = useTexts();
  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('profile.languageSettings.title')} />
      <PageScroll contentContainerStyle={styles.content}>
        <BlockHeader title={t('profile.languageSettings.subtitle')} text={t('profile.languageSettings.description')} />
        <LanguageOptions />
      </PageScroll>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20) },
});
