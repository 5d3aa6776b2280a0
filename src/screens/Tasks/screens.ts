import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as PlayTasksHistory,
  ComingSoon as PlayTasksHistoryDetails,
} from '@/components/frame/ComingSoon/ComingSoon';

export { PlayCollectedExperienceScreen as PlayCollectedExperience } from './PlayCollectedExperienceScreen';
export { PlayTasksActiveScreen as PlayTasksActive } from './PlayTasksActiveScreen';
export { PlaySuccessScreen } from './PlaySuccessScreen';

export const PlayTasks = innerTabs(ROUTES.PLAY_TASKS);
