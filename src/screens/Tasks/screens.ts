import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as PlayTasksActive,
  ComingSoon as PlayTasksHistory,
  ComingSoon as PlayTasksHistoryDetails,
  ComingSoon as PlayEditNFTs,
} from '@/components/frame/ComingSoon/ComingSoon';

export { PlayCollectedExperienceScreen as PlayCollectedExperience } from './PlayCollectedExperienceScreen';
export { PlaySuccessScreen } from './PlaySuccessScreen';

export const PlayTasks = innerTabs(ROUTES.PLAY_TASKS);
