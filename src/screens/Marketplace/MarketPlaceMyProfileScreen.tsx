import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { MarketPlaceMyProfileRender } from './components/MarketPlaceMyProfileRender';
import { NavigationMarketPlace } from './components/NavigationMarketPlace';

/** What the player has traded, and offers now. */
export function MarketPlaceMyProfileScreen() {
  const { t } = useTexts();
  const { user } = useUser();
  return (
    <SafeAreaCurvedTabContent>
      <MarketPlaceMyProfileRender
        walletAddress={user?.walletAddress}
        blockTitle={t('MarketPlace.MarketplaceProfile.myNFTs')}
        navigationComponent={<NavigationMarketPlace currentNavigation="MY_PROFILE" />}
        shouldPoll
      />
    </SafeAreaCurvedTabContent>
  );
}
