import { View } from 'react-native';
import { EmptyList } from '@/components/EmptyList/EmptyList';
import { NavigationBar } from '@/components/NavigationBar/NavigationBar';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { reloadApp } from '@/utils/env';

export function ErrorBoundaryScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: themePalettes[theme].background }}>
      <NavigationBar title={t('errorBoundary.navigation')} onBack={reloadApp} />
      <EmptyList
        emptyTitle={t('errorBoundary.title')}
        emptyText={t('errorBoundary.text')}
        emptyButtonText={t('errorBoundary.reloadApp')}
        onPressButton={reloadApp}
        containerStyle={{ flex: 1 }}
      />
    </View>
  );
}
