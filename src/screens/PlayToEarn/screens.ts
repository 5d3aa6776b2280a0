import { innerStack } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { PlayToEarnProgressScreen as PlayToEarnProgress } from './PlayToEarnProgressScreen';
export { PlayToEarnWelcomeScreen as PlayToEarnWelcome } from './PlayToEarnWelcomeScreen';

export const PlayToEarn = innerStack(ROUTES.PLAY_TO_EARN);
