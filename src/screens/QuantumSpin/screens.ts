import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WelcomeQuantumSpin,
  ComingSoon as QuantumSpinMain,
  ComingSoon as QuantumSpinHistory,
  ComingSoon as HowQuantumSpinWork,
  ComingSoon as QuantumSpinGameHistory,
  ComingSoon as QuantumSpinProbablyFair,
  ComingSoon as QuantumSpinProbablyFairHistory,
} from '@/components/frame/ComingSoon/ComingSoon';

export const QuantumSpin = innerTabs(ROUTES.QUANTUM_SPIN);
