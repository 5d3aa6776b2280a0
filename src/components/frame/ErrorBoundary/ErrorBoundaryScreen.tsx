import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { reloadApp } from '@/utils/env';

export function ErrorBoundaryScreen() {
  const { t } = useTexts();
  return (
    <Page>
      <NavigationBar title={t('errorBoundary.navigation')} onBack={reloadApp} />
      <EmptyList
        emptyTitle={t('errorBoundary.title')}
        emptyText={t('errorBoundary.text')}
        emptyButtonText={t('errorBoundary.reloadApp')}
        onPressButton={reloadApp}
        containerStyle={{ flex: 1 }}
      />
    </Page>
  );
}
