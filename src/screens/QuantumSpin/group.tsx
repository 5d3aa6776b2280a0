import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const quantumSpin = screenGroup(() => import('./screens'), {
  [ROUTES.WELCOME_QUANTUM_SPIN]: {},
  [ROUTES.QUANTUM_SPIN]: NO_SWIPE_BACK,
  [ROUTES.QUANTUM_SPIN_MAIN]: {},
  [ROUTES.QUANTUM_SPIN_HISTORY]: {},
  [ROUTES.HOW_QUANTUM_SPIN_WORK]: MODAL,
  [ROUTES.QUANTUM_SPIN_GAME_HISTORY]: {},
  [ROUTES.QUANTUM_SPIN_PROBABLY_FAIR]: MODAL,
  [ROUTES.QUANTUM_SPIN_PROBABLY_FAIR_HISTORY]: MODAL,
});
