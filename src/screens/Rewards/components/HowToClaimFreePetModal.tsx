import Picture from '@assets/scenes/how-to-claim-free-pet.svg';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';

/** Rewards are for players with a minted pet of their own: the way to one. */
export function HowToClaimFreePetModal({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { t } = useTexts();
  const { navigateToMint } = useNavigation();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={750}
      picture={<Picture />}
      title={t('howToClaimFreePet.title')}
      text={t('howToClaimFreePet.text')}
      buttons={
        <ButtonsBottom
          safe
          title={t('howToClaimFreePet.button')}
          onPress={() => {
            onClose();
            navigateToMint();
          }}
        />
      }
    >
      <AlertCard type="warning" text={t('howToClaimFreePet.alert')} />
    </ExplanationSheet>
  );
}
