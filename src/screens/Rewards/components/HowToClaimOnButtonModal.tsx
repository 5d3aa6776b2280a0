import Picture from '@assets/scenes/how-to-available-rewards-1.svg';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { REWARD_UNLOCK_PERCENT } from '@/utils/coins';
import { waitForModal } from '@/utils/delays';
import { UnlockedShare } from './UnlockedShare';

type Props = { isVisible: boolean; disabled: boolean; onClose: () => void; onClaim: () => void };

/** Explains the claim, and leads to it. */
export function HowToClaimOnButtonModal({ isVisible, disabled, onClose, onClaim }: Props) {
  const { t } = useTexts();
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight={700}
      picture={<Picture />}
      title={<UnlockedShare before={t('howToClaimOnButton.titleOne')} after={t('howToClaimOnButton.titleTwo')} />}
      text={t('howToClaimOnButton.text', { percent: REWARD_UNLOCK_PERCENT })}
      buttons={
        <ButtonsBottom
          safe
          title={t('howToClaimOnButton.button')}
          disabled={disabled}
          onPress={async () => {
            onClose();
            await waitForModal();
            onClaim();
          }}
        >
          <ButtonKnowledgeBase url={Links.availableReward} customStyles={{ marginTop: 0 }} />
        </ButtonsBottom>
      }
    >
      <AlertCard type="warning" text={t('howToClaimOnButton.alert')} />
    </ExplanationSheet>
  );
}
