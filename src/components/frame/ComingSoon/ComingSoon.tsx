import { useRoute } from '@react-navigation/native';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { parentsOf, type RouteName, ROUTES } from '@/navigation/routes';

/** Stands for a screen that isn't built yet. */
export function ComingSoon() {
  const { t } = useTexts();
  const name = useRoute().name as RouteName;
  const isTab = parentsOf(name)[0] === ROUTES.MAIN;
  const title = name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ');
  return (
    <Page>
      {!isTab && <NavigationBar title={title} backIcon="leftArrow" />}
      <EmptyList
        withIcon={<ImageZolvard type="attention" />}
        emptyTitle={isTab ? title : t('general.comingSoon')}
        emptyText={t('general.comingSoonDesc')}
        containerStyle={{ flex: 1 }}
      />
    </Page>
  );
}
