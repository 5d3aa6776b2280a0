import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { neededCare } from '@/components/pets/PetCare/care';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { HealthDetails } from '@/components/pets/PetDetails/HealthDetails';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { isSessionOver } from '@/utils/graphqlErrors';
import { CardButton } from './CardButton';

/** How a pet feels, with its food and its revival. */
export function HealthDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate, isFocused } = useNavigation();
  /** For the price of a revival. */
  const [isAsking, setIsAsking] = useState(false);
  const { openCare, careSheet } = useCareSheet(pet, neededCare({ revive: pet.dead, healUp: pet.healUpAvailable }), {});

  const revive = async () => {
    setIsAsking(true);
    const payments = await fetchCarePayments(client, 'revive', { petId: pet.id }).catch((failure: unknown) => {
      if (isFocused() && !isSessionOver(failure)) toastErrorUnknown();
    });
    setIsAsking(false);
    if (!payments || !isFocused()) return;
    navigate(ROUTES.COLLECTION_PET_REVIVE_CHECKOUT, { pet, payments, navigateBackOnUpgrade: ROUTES.COLLECTION });
  };

  const openRevival = () => openCare('revive');
  const openFood = () => openCare('healUp');
  return (
    <>
      <HealthDetails
        pet={pet}
        onFeed={pet.healUpAvailable ? openFood : undefined}
        {...(pet.dead && { isDead: pet.reviveAvailable, onInfoIconPress: openRevival })}
      >
        {pet.healUpAvailable && <Button size="md" title={t('detailedPet.health.buttonFeed')} onPress={openFood} />}
        {pet.reviveAvailable && (
          <CardButton
            size="md"
            title={t('detailedPet.health.buttonRestore')}
            debouncedPress
            loading={isAsking}
            onPress={revive}
          />
        )}
      </HealthDetails>
      {careSheet}
    </>
  );
}
