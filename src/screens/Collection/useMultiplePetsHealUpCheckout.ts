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
import { wait } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import { combineOptions } from './combineOptions';

/** The loader of the checkout goes first. */
const PAUSE = 100;

export function useMultiplePetsHealUpCheckout() {
  const client = useApolloClient();
  const { navigate, goBack } = useNavigation();
  const isFocused = useIsFocused();
  const { pets = [], petsLoaded, refetchPets } = usePlay();

  const chosen = pets.filter(pet => pet.healUpAvailable && pet.health < FULL_HEALTH && !pet.dead);
  // A run that the player has left may feed them all.
  const isNothingLeft = petsLoaded && !chosen.length;
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (isFocused && isNothingLeft) leave();
  }, [isFocused, isNothingLeft]);

  const requests = chosen.map(({ id, health }) => ({ petId: id, healthPoints: missingHealth(health) }));
  const { value, isFiltering, isFailed, reload } = useLoader(
    {
      key: JSON.stringify(requests),
      load: async () =>
        combineOptions(await Promise.all(requests.map(request => fetchCarePayments(client, 'healUp', request)))),
    },
    {
      onError(failure) {
        if (isGraphqlError(failure, 'PET_WRONG_STATE')) void refetchPets(true);
        else errorsHandler(failure, true);
      },
    },
  );

  /** None until the prices of these pets are known. */
  const payments = (!isFiltering && value) || [];
  return {
    chosen,
    payments,
    isFailed,
    reload,
    refetchPayments: async () => (await reload()) ?? payments,
    async start(paymentOption: PaymentOption) {
      void wait(PAUSE).then(() =>
        navigate(ROUTES.COLLECTION_MULTIPLE_PETS_HEAL_UP_PROCEEDING, { pets: chosen, paymentOption }),
      );
    },
  };
}
