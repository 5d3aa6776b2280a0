import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { BottomTabBar as Main } from './BottomTabBar';
export const WalletRoot = innerTabs(ROUTES.WALLET_ROOT);
