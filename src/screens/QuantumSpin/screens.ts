import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  HowQuantumSpinWorkScreen as HowQuantumSpinWork,
  WelcomeQuantumSpinScreen as WelcomeQuantumSpin,
} from './explainers';
export { QuantumSpinGameHistoryScreen as QuantumSpinGameHistory } from './QuantumSpinGameHistoryScreen';
export { QuantumSpinHistoryScreen as QuantumSpinHistory } from './QuantumSpinHistoryScreen';
export { QuantumSpinMainScreen as QuantumSpinMain } from './QuantumSpinMainScreen';
export { QuantumSpinProbablyFairHistoryScreen as QuantumSpinProbablyFairHistory } from './QuantumSpinProbablyFairHistoryScreen';
export { QuantumSpinProbablyFairScreen as QuantumSpinProbablyFair } from './QuantumSpinProbablyFairScreen';

export const QuantumSpin = innerTabs(ROUTES.QUANTUM_SPIN);
