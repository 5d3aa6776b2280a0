import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  HowLuckyStrikeWorkScreen as HowLuckyStrikeWork,
  WelcomeLuckyStrikeScreen as WelcomeLuckyStrike,
} from './explainers';
export { LuckyStrikeAllParticipantsScreen as LuckyStrikeAllParticipants } from './LuckyStrikeAllParticipantsScreen';
export { LuckyStrikeAllWinnersScreen as LuckyStrikeAllWinners } from './LuckyStrikeAllWinnersScreen';
export { LuckyStrikeGameHistoryScreen as LuckyStrikeGameHistory } from './LuckyStrikeGameHistoryScreen';
export { LuckyStrikeHistoryScreen as LuckyStrikeHistory } from './LuckyStrikeHistoryScreen';
export { LuckyStrikeMainScreen as LuckyStrikeMain } from './LuckyStrikeMainScreen';
export { LuckyStrikeWaitingForResultScreen as LuckyStrikeWaitingForResult } from './LuckyStrikeWaitingForResultScreen';
export {
  LuckyStrikeUserTicketsScreen as LuckyStrikeUserTickets,
  LuckyStrikeUserTicketsWaitScreen as LuckyStrikeUserTicketsWait,
} from './TicketsScreens';

export const LuckyStrike = innerTabs(ROUTES.LUCKY_STRIKE);
