/*
 * Feeds the screen that lists the player's pets together with their breeding drafts, and shows the
 * banner of the mystery box sale while that screen is in focus. Pets come from the play provider
 * and are visited on each focus; drafts are a record of their own, which is active only in focus
 * and is visited again when a payment ends. The screen reports its measured sizes back, and they
 * are kept here as state.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { GET_BREEDING_PET_DRAFTS } from '@/api/documents/duels';
import { GET_MYSTERY_BOX_SALE_STATS } from '@/api/documents/market';
import { fetchRecord } from '@/api/requests';
import type { Pet } from '@/api/types';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useShowBanner } from '@/hooks/useShowBanner';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useOnEndedPayment } from '@/providers/WalletProvider/endedPayments';
import type { CardSize } from './components/DashedCard';
import { gridItems } from './gridItems';

/** Tells a player once that mystery boxes are for sale; whoever leaves the collection counts as told. */
function useSaleBanner() {
  const client = useApolloClient();
  const isFocused = useIsFocused();
  const { navigate } = useNavigation();
  const { canShowBanner, showBanner, hideBanner } = useShowBanner({
    name: 'MysteryBoxBanner',
    onPress: () => navigate(ROUTES.MYSTERY_BOX_MAIN),
  });
  // As effect events, both call the latest function without being dependencies, so a new
  // `showBanner` or `hideBanner` doesn't run the effects again.
  const show = useEffectEvent(showBanner);
  const hide = useEffectEvent(hideBanner);
  useEffect(() => {
    if (!isFocused || !canShowBanner) return;
    // Cleared by the cleanup, so that an answer arriving after the player has left doesn't open
    // the banner over another screen.
    let isDue = true;
    fetchRecord(client, GET_MYSTERY_BOX_SALE_STATS, {}).then(
      ({ lootboxSaleStats }) => isDue && lootboxSaleStats?.startsAt && show(),
      failure => errorsHandler(failure, isDue),
    );
    return () => {
      isDue = false;
    };
  }, [client, isFocused, canShowBanner]);
  // The cleanup does the hiding: it runs when the focus is lost and also when the screen unmounts.
  useEffect(() => {
    if (isFocused) return () => hide();
  }, [isFocused]);
}

export function useCollectionAllScreen() {
  const { navigateToMint, navigateToPetDetails } = useNavigation();
  const { pets, petsLoading, petsFailed, refetchPets, visitPets } = usePlay();
  const drafts = useRecord(GET_BREEDING_PET_DRAFTS, {}, { isActive: useIsFocused(), fetchPolicy: 'cache-and-network' });
  useOnEndedPayment(drafts.visit);
  const [viewHeight, setViewHeight] = useState(0);
  // `measureCard` returns the held object when width and height are unchanged, so React skips the
  // render. Without this, each layout report would set a new object and could lead to another
  // layout.
  const [cardSize, setCardSize] = useState<CardSize>();
  useSaleBanner();

  useOnFocus(() => void visitPets());

  return {
    pets,
    list: {
      items: pets && gridItems(pets, drafts.data?.breedingPetDrafts ?? []),
      isFailed: petsFailed,
      isRefreshing: petsLoading,
      reload: () => refetchPets(true),
      refresh: refetchPets,
    },
    refreshDrafts: drafts.refresh,
    // `navigateToPetDetails` takes a second argument too, so the wrapper lets nothing but the pet
    // through.
    openPet: (pet: Pet) => navigateToPetDetails(pet),
    startMint: () => navigateToMint(undefined, true),
    viewHeight,
    measureView: ({ nativeEvent }: LayoutChangeEvent) => setViewHeight(nativeEvent.layout.height - 100),
    cardSize,
    /** All cards are as large as those of pets. */
    measureCard: ({ width, height }: LayoutRectangle) =>
      setCardSize(held => (held?.width === width && held.height === height ? held : { width, height })),
  };
}
