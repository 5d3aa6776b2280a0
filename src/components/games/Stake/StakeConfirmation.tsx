import { numberFormatter, valueFromWei } from '@/utils/amounts';
import { ConfirmationModal } from './ConfirmationModal';
import type { GameStake } from './useGameStake';

/** The last question before a stake. A `StakeSheet` has it already. */
export function StakeConfirmation({ stake }: { stake: GameStake }) {
  const { game, priceWei, isEnough, isDisabled, confirmation } = stake;
  return (
    <ConfirmationModal
      {...confirmation}
      onClose={confirmation.close}
      onConfirm={stake.stake}
      game={game}
      amount={numberFormatter(valueFromWei(priceWei), 18)}
      disabled={isDisabled}
      onTopUp={isEnough ? undefined : stake.topUp}
    />
  );
}
