import { ConfirmationModal } from './ConfirmationModal';
import { exactAmount, type GameStake } from './useGameStake';

/** The last question before a stake. A `StakeSheet` has it already. */
export function StakeConfirmation({ stake }: { stake: GameStake }) {
  const { game, priceWei, isEnough, isDisabled, confirmation } = stake;
  return (
    <ConfirmationModal
      {...confirmation}
      onClose={confirmation.close}
      onConfirm={stake.stake}
      game={game}
      amount={exactAmount(priceWei)}
      disabled={isDisabled}
      onTopUp={isEnough ? undefined : stake.topUp}
    />
  );
}
