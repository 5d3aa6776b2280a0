import DeadPet from '@assets/scenes/pet-dead.svg';
import { DetailsBlock, type DetailsBlockProps } from '@/components/controls/DetailsBlock/DetailsBlock';
import { Icon } from '@/components/controls/Icon/Icon';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { ModalWhatIsHealth } from '@/components/pets/ModalWhatIsHealth/ModalWhatIsHealth';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';

const ICON_SIZE = 48;

type Props = Partial<DetailsBlockProps> & {
  pet: { healthPercentage?: number; dead: boolean };
  /** Adds to the explanation the way to the pet's food. */
  onFeed?: () => void;
};

/** How a pet feels. */
export function HealthDetails({ pet, onFeed, children, ...block }: Props) {
  const { t } = useTexts();
  const explanation = useVisibleHook();
  const texts = pet.dead
    ? { title: t('detailedPet.health.titleDead'), description: t('detailedPet.health.textDead') }
    : { title: t('detailedPet.health.title'), description: t('detailedPet.health.text') };
  const explain = pet.dead ? undefined : explanation.open;
  return (
    <>
      <DetailsBlock
        {...texts}
        isDead={pet.dead}
        icon={pet.dead ? <DeadPet width={ICON_SIZE} height={ICON_SIZE} /> : <Icon name="health" size={ICON_SIZE} />}
        iconLabel={t('detailedPet.health.modalWhatIsHealth.title')}
        onIconPress={explain}
        onInfoIconPress={explain}
        {...block}
      >
        {!pet.dead && pet.healthPercentage !== undefined && <HealthIndicator healthPercentage={pet.healthPercentage} />}
        {children}
      </DetailsBlock>
      <ModalWhatIsHealth
        isVisible={explanation.isVisible}
        closeModal={explanation.close}
        showButton={Boolean(onFeed)}
        onPress={onFeed}
      />
    </>
  );
}
