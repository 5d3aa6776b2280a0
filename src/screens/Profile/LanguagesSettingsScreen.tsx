import { ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { LanguageOptions } from './components/LanguageOptions';

export function LanguagesSettingsScreen() {
  const { t } = useTexts();
  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('profile.languageSettings.title')} />
      <ScrollView contentContainerStyle={styles.content}>
        <BlockHeader title={t('profile.languageSettings.subtitle')} text={t('profile.languageSettings.description')} />
        <LanguageOptions />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingBottom: verticalScale(40) },
});
