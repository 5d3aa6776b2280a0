import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as PlayToEarnWelcome,
  ComingSoon as PlayToEarnProgress,
} from '@/components/frame/ComingSoon/ComingSoon';

export const PlayToEarn = innerStack(ROUTES.PLAY_TO_EARN);
