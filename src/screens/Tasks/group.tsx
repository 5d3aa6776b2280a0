import { ROUTES } from '@/navigation/routes';
import { MODAL, NO_SWIPE_BACK, screenGroup } from '@/navigation/screenGroup';

export const tasks = screenGroup(() => import('./screens'), {
  [ROUTES.PLAY_TASKS]: {},
  [ROUTES.PLAY_TASKS_ACTIVE]: {},
  [ROUTES.PLAY_TASKS_HISTORY]: {},
  [ROUTES.PLAY_TASKS_HISTORY_DETAILS]: {},
  [ROUTES.PLAY_TASK_SUCCESS]: NO_SWIPE_BACK,
  [ROUTES.PLAY_COLLECTED_EXPERIENCE]: MODAL,
});
