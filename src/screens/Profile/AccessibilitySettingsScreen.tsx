import { StyleSheet } from 'react-native';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Switch } from '@/components/controls/Switch/Switch';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useTexts } from '@/i18n/useTexts';
import { useAccessibilitySettings } from '@/providers/AccessibilitySettingsProvider/AccessibilitySettingsProvider';
import { scale, verticalScale } from '@/theme/scaling';

export function AccessibilitySettingsScreen() {
  const { t } = useTexts();
  const { accessibilitySettings, loading, updateAccessibilitySettings } = useAccessibilitySettings();
  return (
    <Page>
      <NavigationBar filled={false} backIcon title={t('profile.accessibilitySettings.title')} />
      {loading ? (
        <LoadingComponent />
      ) : (
        <PageScroll contentContainerStyle={styles.content}>
          {accessibilitySettings.map(({ id, enabled }) => (
            <Switch
              key={id}
              id={id}
              title={t(`profile.accessibilitySettings.${id}`)}
              isActive={enabled}
              onChange={updateAccessibilitySettings}
            />
          ))}
        </PageScroll>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: verticalScale(12), padding: scale(20) } });
