import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  HowTokenTellerWorkScreen as HowTokenTellerWork,
  WelcomeTokenTellerScreen as WelcomeTokenTeller,
} from './explainers';
export { TokenTellerAllParticipantsScreen as TokenTellerAllParticipants } from './TokenTellerAllParticipantsScreen';
export { TokenTellerChartScreen as TokenTellerChart } from './TokenTellerChartScreen';
export { TokenTellerGameHistoryScreen as TokenTellerGameHistory } from './TokenTellerGameHistoryScreen';
export { TokenTellerHistoryScreen as TokenTellerHistory } from './TokenTellerHistoryScreen';
export { TokenTellerMainScreen as TokenTellerMain } from './TokenTellerMainScreen';
export { TokenTellerWaitingForResultScreen as TokenTellerWaitingForResult } from './TokenTellerWaitingForResultScreen';

export const TokenTeller = innerTabs(ROUTES.TOKEN_TELLER);
