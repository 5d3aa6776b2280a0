/*
 * Prices the healing of all pets that need it and starts the run that heals them. The pets to heal
 * are worked out from the play provider on each render, each is priced by a request of its own,
 * and the options are combined into totals per token. Starting checks the chosen total against the
 * present one, then passes the pets and their single prices on to the proceeding screen.
 */
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import { FULL_HEALTH, missingHealth } from '@/components/pets/PetCare/useHealUpAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useLoader } from '@/providers/loaders/useLoader';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { mapByFew, wait } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { isDearer, type PaymentOption } from '@/utils/prices';
import { combineOptions } from './combineOptions';

/** The loader of the checkout goes first. */
const PAUSE = 100;

export function useMultiplePetsHealUpCheckout() {
  const client = useApolloClient();
  const { navigate, goBack } = useNavigation();
  const isFocused = useIsFocused();
  // The empty default also stands for pets that aren't loaded yet. That is why `isNothingLeft`
  // asks for `petsLoaded`: without it the checkout would close before the pets arrive.
  const { pets = [], petsLoaded, refetchPets } = usePlay();

  const chosen = pets.filter(pet => pet.healUpAvailable && pet.health < FULL_HEALTH && !pet.dead);
  // A run that the player has left may feed them all.
  const isNothingLeft = petsLoaded && !chosen.length;
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (isFocused && isNothingLeft) leave();
  }, [isFocused, isNothingLeft]);

  // These requests also make the loader's key, so a change in a pet's id or missing health counts
  // as a new load, while a change of its name doesn't.
  const requests = chosen.map(({ id, health }) => ({ petId: id, healthPoints: missingHealth(health) }));
  const { value, isFiltering, isFailed, reload } = useLoader(
    {
      key: JSON.stringify(requests),
      load: isWanted =>
        mapByFew(requests, async request => {
          // Checked before each request, so that an outdated load stops instead of pricing the
          // remaining pets.
          if (!isWanted()) throw new Error('The player has left, or the pets have changed');
          return fetchCarePayments(client, 'healUp', request);
        }),
    },
    {
      isActive: isFocused,
      onError(failure) {
        if (isGraphqlError(failure, 'PET_WRONG_STATE')) void refetchPets(true);
        else errorsHandler(failure, true);
      },
    },
  );

  /** None until the prices of these pets are known. */
  const options = (!isFiltering && value) || [];
  const payments = combineOptions(options);
  return {
    chosen,
    payments,
    isPricing: !value || isFiltering,
    isFailed,
    reload,
    /** Each pet is priced anew when its turn comes. */
    async start({ token, amountWei }: PaymentOption) {
      // The sheet may hold an old option, so its token is looked up in the present payments. A
      // token that is gone or has become dearer ends in `PRICE_RISEN`. An unknown amount counts as
      // 0.
      const now = payments.find(payment => payment.token === token);
      // The pets may have changed behind the open sheet.
      if (!now || isDearer(now, { token, amountWei: amountWei ?? '0', isConverted: true }))
        throw new WalletError('PRICE_RISEN');
      // One price per pet, in the order of `chosen`, because both lists travel side by side. The
      // `!` relies on `combineOptions` offering only tokens that every pet's options contain.
      const prices = options.map(offered => offered.find(option => option.token === token)!);
      void wait(PAUSE).then(() =>
        navigate(ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING, { pets: chosen, prices }),
      );
    },
  };
}
