import Picture from '@assets/scenes/quantum-spin-confirm.svg';
import { StakeQuestion } from '@/components/games/Stake/StakeQuestion';
import type { GameStake } from '@/components/games/Stake/useGameStake';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { QuantumSpinChancesTable, QuantumSpinProvablyFair } from './QuantumSpinInfo';

/** What a spin costs, and what it can bring. */
export function QuantumSpinConfirmPlayModal({ stake }: { stake: GameStake }) {
  const { t } = useTexts();
  return (
    <StakeQuestion
      stake={stake}
      picture={<Picture />}
      title={t('HomeScreen.ConfirmPlayModal.title2')}
      text={t('HomeScreen.ConfirmPlayModal.text')}
      button={t('general.BUTTONS.startPlaying')}
    >
      <QuantumSpinProvablyFair onInfoIconPress={() => stake.leaveFor(ROUTES.QUANTUM_SPIN_PROBABLY_FAIR)} />
      <QuantumSpinChancesTable />
    </StakeQuestion>
  );
}
