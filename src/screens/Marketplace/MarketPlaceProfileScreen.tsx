import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { MarketPlaceMyProfileRender } from './components/MarketPlaceMyProfileRender';

/** What another player has traded, and offers now. */
export function MarketPlaceProfileScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_PROFILE>) {
  const { t } = useTexts();
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" title={t('general.KEYS.profile')} filled={false} />
      <MarketPlaceMyProfileRender
        walletAddress={route.params.walletAddress}
        blockTitle={t('MarketPlace.MarketplaceProfile.exploreNFTs')}
      />
    </Page>
  );
}
