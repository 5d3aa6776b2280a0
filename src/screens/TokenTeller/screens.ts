import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WelcomeTokenTeller,
  ComingSoon as TokenTellerMain,
  ComingSoon as TokenTellerHistory,
  ComingSoon as HowTokenTellerWork,
  ComingSoon as TokenTellerChart,
  ComingSoon as TokenTellerAllParticipants,
  ComingSoon as TokenTellerWaitingForResult,
  ComingSoon as TokenTellerGameHistory,
} from '@/components/frame/ComingSoon/ComingSoon';

export const TokenTeller = innerTabs(ROUTES.TOKEN_TELLER);
