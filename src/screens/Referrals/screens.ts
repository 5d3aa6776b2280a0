import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as ReferralsInvites,
  ComingSoon as ReferralsAll,
  ComingSoon as ReferralsInvite,
} from '@/components/frame/ComingSoon/ComingSoon';

export const Referrals = innerTabs(ROUTES.REFERRALS);
