import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { ConfirmationModal } from './ConfirmationModal';
import { exactAmount, type GameStake } from './useGameStake';

/** The last question before a stake, which is all that a screen in place of a `StakeSheet` needs of it. */
export function StakeConfirmation({ stake }: { stake: GameStake }) {
  const { t } = useTexts();
  const { game, priceWei, isEnough, isDisabled, confirmation } = stake;
  return (
    <>
      <ConfirmationModal
        {...confirmation}
        onClose={confirmation.close}
        onConfirm={stake.stake}
        game={game}
        amount={exactAmount(priceWei)}
        disabled={isDisabled}
        onTopUp={isEnough ? undefined : stake.topUp}
      />
      <ModalLoader isVisible={stake.isCovered} text={t('checkout.loadingPurchasing')} />
    </>
  );
}
