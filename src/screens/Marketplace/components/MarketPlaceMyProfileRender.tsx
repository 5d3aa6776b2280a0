/*
 * Loads a wallet's marketplace profile and lays it out as one two-column list, with the user's
 * totals in the header and the offers as cards. The address decides both what is fetched and
 * whether the viewer gets the means to withdraw offers. The bin on a card stores that offer in
 * state, which feeds the modal beside the list; closing the modal clears it.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_MARKETPLACE_PROFILE } from '@/api/documents/market';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Divider } from '@/components/controls/Divider/Divider';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { List } from '@/components/lists/List/List';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useRecord } from '@/providers/loaders/useRecord';
import { useOnEndedPayment } from '@/providers/WalletProvider/endedPayments';
import { scale, verticalScale } from '@/theme/scaling';
import { useIsOwnWallet } from '../useIsOwnWallet';
import { useOpenOffer } from '../useOpenOffer';
import { DelistNftModal } from './DelistNftModal';
import { MarketPlacePetCard, type Offer } from './MarketPlacePetCard';
import { ProfileUserBlock } from './ProfileUserBlock';

const POLL = 15_000;

type Props = {
  /**
   * Null, undefined and an empty string are treated alike: the record is inactive and just the
   * navigation component is drawn.
   */
  walletAddress?: string | null;
  /** Over the offers. */
  blockTitle: string;
  navigationComponent?: ReactNode;
  shouldPoll?: boolean;
};

/** A wallet as a trader: who it belongs to, its totals and its offers. */
export function MarketPlaceMyProfileRender({ walletAddress, blockTitle, navigationComponent, shouldPoll }: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const openOffer = useOpenOffer();
  const isOwn = useIsOwnWallet()(walletAddress);
  // The hook stands first in the condition so that it runs on each render. Behind the address
  // check it would be skipped when there is no address, which breaks React's order of hooks.
  const isActive = useIsFocused() && Boolean(walletAddress);
  const profile = useRecord(
    GET_MARKETPLACE_PROFILE,
    { walletAddress: walletAddress ?? '' },
    { isActive, pollInterval: shouldPoll ? POLL : undefined },
  );
  useOnEndedPayment(profile.visit);
  // The empty object keeps the destructuring from failing before data has arrived. The three names
  // are then undefined, and the header leaves out the parts that need them.
  const { user, stats, listedOrders } = profile.data?.marketplaceProfile ?? {};
  // Outside the list: the offer leaves it before the player has seen how the withdrawal ended.
  const [delisted, setDelisted] = useState<Offer>();

  // Must stay below the hooks, or their number would change between renders when an address
  // arrives.
  if (!walletAddress) return navigationComponent;
  // `toReversed` returns a new array, so the fetched one keeps its order. Cards get `onDelist`
  // just when the wallet is the viewer's own; on other profiles they show no bin.
  return (
    <>
      <List
        source={profile}
        items={listedOrders?.toReversed()}
        numOfColumns={2}
        columnWrapperStyle={styles.columns}
        renderItem={({ item }) => (
          <MarketPlacePetCard data={item} onPress={openOffer} onDelist={isOwn ? setDelisted : undefined} />
        )}
        HeaderComponent={
          <>
            {navigationComponent}
            {user && stats && <ProfileUserBlock stats={stats} userProfile={user} />}
            {Boolean(listedOrders?.length) && (
              <View style={styles.offers}>
                <Divider />
                <BlockHeader title={blockTitle} />
              </View>
            )}
          </>
        }
        EmptyComponent={
          isOwn ? (
            <EmptyList
              small
              withAnimation="cry"
              emptyTitle={t('MarketPlace.MarketplaceProfile.emptyUser.title')}
              emptyText={t('MarketPlace.MarketplaceProfile.emptyUser.text')}
              emptyButtonText={t('general.BUTTONS.createNewOrder')}
              onPressButton={() => push(ROUTES.MARKETPLACE_WELCOME_CREATE_ORDER)}
            />
          ) : (
            <EmptyList
              withAnimation="cry"
              emptyTitle={t('MarketPlace.MarketplaceProfile.empty.title')}
              emptyText={t('MarketPlace.MarketplaceProfile.empty.text')}
            />
          )
        }
      />
      <DelistNftModal offer={delisted} onClose={() => setDelisted(undefined)} />
    </>
  );
}

const styles = StyleSheet.create({
  columns: { justifyContent: 'space-between', marginHorizontal: scale(20) },
  offers: { gap: verticalScale(16), marginHorizontal: scale(20), marginBottom: verticalScale(12) },
});
