import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { PlayCollectedExperienceScreen as PlayCollectedExperience } from './PlayCollectedExperienceScreen';
export { PlayTasksActiveScreen as PlayTasksActive } from './PlayTasksActiveScreen';
export { PlaySuccessScreen } from './PlaySuccessScreen';
export { PlayTasksHistoryDetails } from './PlayTasksHistoryDetails';
export { PlayTasksHistoryScreen as PlayTasksHistory } from './PlayTasksHistoryScreen';

export const PlayTasks = innerTabs(ROUTES.PLAY_TASKS);
