import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WelcomeHowMysteryLikesWork,
  ComingSoon as HowMysteryLikesWork,
  ComingSoon as MysteryLikesActiveOrder,
  ComingSoon as MysteryLikesHistory,
  ComingSoon as MysteryLikesCreateGameWelcome,
  ComingSoon as MysteryLikesCreateGameInput,
  ComingSoon as MysteryLikesCreateGameSuccess,
  ComingSoon as MysteryLikesSelectRange,
  ComingSoon as MysteryLikesSelectRangeFinish,
} from '@/components/frame/ComingSoon/ComingSoon';

export const MysteryLikesMain = innerTabs(ROUTES.MYSTERY_LIKES_MAIN);
