import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as PlayTasksActive,
  ComingSoon as PlayTasksHistory,
  ComingSoon as PlayTasksHistoryDetails,
  ComingSoon as PlaySuccessScreen,
  ComingSoon as PlayCollectedExperience,
  ComingSoon as PlayEditNFTs,
} from '@/components/frame/ComingSoon/ComingSoon';

export const PlayTasks = innerTabs(ROUTES.PLAY_TASKS);
