import { useRoute } from '@react-navigation/native';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationWallet, type WalletTab } from '@/components/frame/NavigationWallet/NavigationWallet';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import { parentsOf, type RouteName, ROUTES } from '@/navigation/routes';

const walletTabs: Partial<Record<RouteName, WalletTab>> = {
  [ROUTES.WALLET_REWARDS_MAIN]: 'REWARDS',
  [ROUTES.WALLET_GAMING_MAIN]: 'GAMING',
};

/** Stands for a screen that isn't built yet. */
export function ComingSoon() {
  const { t } = useTexts();
  const name = useRoute().name as RouteName;
  const isTab = parentsOf(name)[0] === ROUTES.MAIN;
  const walletTab = walletTabs[name];
  const title = name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ');
  return (
    <Page>
      {!isTab && <NavigationBar title={title} backIcon="leftArrow" />}
      {walletTab && <NavigationWallet currentNavigation={walletTab} />}
      <EmptyList
        withIcon={<ImageZolvard type="attention" />}
        emptyTitle={isTab ? title : t('general.comingSoon')}
        emptyText={t('general.comingSoonDesc')}
        containerStyle={{ flex: 1 }}
      />
    </Page>
  );
}
