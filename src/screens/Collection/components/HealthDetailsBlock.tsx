import { useApolloClient } from '@apollo/client/react';
import DeadPet from '@assets/scenes/pet-dead.svg';
import { useState } from 'react';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { DetailsBlock } from '@/components/controls/DetailsBlock/DetailsBlock';
import { Icon } from '@/components/controls/Icon/Icon';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { ModalWhatIsHealth } from '@/components/pets/ModalWhatIsHealth/ModalWhatIsHealth';
import type { CareOperation } from '@/components/pets/PetCare/care';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { isSessionOver } from '@/utils/graphqlErrors';
import { CardButton } from './CardButton';

const ICON_SIZE = 48;
const SHEETS: CareOperation[] = ['revive', 'healUp'];

/** How a pet feels, with its food and its revival. */
export function HealthDetailsBlock({ pet }: { pet: Pet }) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate, isFocused } = useNavigation();
  const explanation = useVisibleHook();
  /** For the price of a revival. */
  const [isAsking, setIsAsking] = useState(false);
  const { openCare, careSheet } = useCareSheet(pet, SHEETS, {});

  const revive = async () => {
    setIsAsking(true);
    const payments = await fetchCarePayments(client, 'revive', { petId: pet.id }).catch((failure: unknown) => {
      if (isFocused() && !isSessionOver(failure)) toastErrorUnknown();
    });
    setIsAsking(false);
    if (!payments || !isFocused()) return;
    navigate(ROUTES.COLLECTION_PET_REVIVE_CHECKOUT, { pet, payments, navigateBackOnUpgrade: ROUTES.COLLECTION });
  };

  const texts = pet.dead
    ? { title: t('detailedPet.health.titleDead'), description: t('detailedPet.health.textDead') }
    : { title: t('detailedPet.health.title'), description: t('detailedPet.health.text') };
  return (
    <>
      <DetailsBlock
        {...texts}
        isDead={pet.dead && pet.reviveAvailable}
        icon={pet.dead ? <DeadPet width={ICON_SIZE} height={ICON_SIZE} /> : <Icon name="health" size={ICON_SIZE} />}
        iconLabel={t('detailedPet.health.modalWhatIsHealth.title')}
        onIconPress={pet.dead ? undefined : explanation.open}
        onInfoIconPress={pet.dead ? () => openCare('revive') : explanation.open}
      >
        {!pet.dead && pet.healthPercentage !== undefined && <HealthIndicator healthPercentage={pet.healthPercentage} />}
        {pet.healUpAvailable && (
          <Button size="md" title={t('detailedPet.health.buttonFeed')} onPress={() => openCare('healUp')} />
        )}
        {pet.reviveAvailable && (
          <CardButton
            size="md"
            title={t('detailedPet.health.buttonRestore')}
            debouncedPress
            loading={isAsking}
            onPress={revive}
          />
        )}
      </DetailsBlock>
      <ModalWhatIsHealth
        isVisible={explanation.isVisible}
        closeModal={explanation.close}
        showButton={pet.healUpAvailable}
        onPress={() => openCare('healUp')}
      />
      {careSheet}
    </>
  );
}
