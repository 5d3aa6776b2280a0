import { useIsFocused } from '@react-navigation/native';
import { GET_MARKETPLACE_NFT_DETAILS } from '@/api/documents/market';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { OverviewOwnerSection } from './components/OverviewOwnerSection';
import { OverviewPage } from './components/OverviewPage';
import { OverviewPetSection } from './components/OverviewPetSection';
import { useIsOwnWallet } from './useIsOwnWallet';

/** A pet on the marketplace: what it is like, whose it is, and the way to buy or withdraw it. */
export function MarketPlaceOverviewScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_OVERVIEW>) {
  const { t } = useTexts();
  const { pop } = useNavigation();
  const isOwnWallet = useIsOwnWallet();
  const { petId, cancelTransactionValuesStringified } = route.params;
  const { data } = useRecord(
    GET_MARKETPLACE_NFT_DETAILS,
    { petId },
    {
      isActive: useIsFocused(),
      onError(failure) {
        errorsHandler(failure, !data);
        if (!data) pop();
      },
    },
  );
  if (!data) {
    return (
      <Page>
        <NavigationBar backIcon="leftArrow" filled={false} />
        <LoadingComponent containerStyles={stylesFlex()} />
      </Page>
    );
  }
  const { pet, owner, order } = data.marketplaceNftDetails;
  const isOwner = isOwnWallet(owner.profile.walletAddress);
  return (
    <OverviewPage
      currentNavigation="OVERVIEW"
      offer={{ pet, owner, order, isOwner, cancelTransactionValuesStringified }}
    >
      <BlockHeader
        title={pet.name}
        text={t(isOwner ? 'MarketPlace.MarketPlaceOverview.textOwner' : 'MarketPlace.MarketPlaceOverview.text')}
        containerStyle={{ marginBottom: verticalScale(20) }}
      />
      {!isOwner && <OverviewOwnerSection owner={owner} />}
      <OverviewPetSection pet={pet} />
    </OverviewPage>
  );
}
