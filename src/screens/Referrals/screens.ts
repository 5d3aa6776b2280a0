import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { ReferralsAllInvitedScreen as ReferralsAll } from './ReferralsAllInvitedScreen';
export { ReferralsInviteUserScreen as ReferralsInvite } from './ReferralsInviteUserScreen';
export { ReferralsMainScreen as ReferralsInvites } from './ReferralsMainScreen';

export const Referrals = innerTabs(ROUTES.REFERRALS);
