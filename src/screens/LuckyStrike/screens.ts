import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WelcomeLuckyStrike,
  ComingSoon as LuckyStrikeMain,
  ComingSoon as LuckyStrikeHistory,
  ComingSoon as HowLuckyStrikeWork,
  ComingSoon as LuckyStrikeAllParticipants,
  ComingSoon as LuckyStrikeWaitingForResult,
  ComingSoon as LuckyStrikeUserTickets,
  ComingSoon as LuckyStrikeUserTicketsWait,
  ComingSoon as LuckyStrikeAllWinners,
  ComingSoon as LuckyStrikeGameHistory,
} from '@/components/frame/ComingSoon/ComingSoon';

export const LuckyStrike = innerTabs(ROUTES.LUCKY_STRIKE);
