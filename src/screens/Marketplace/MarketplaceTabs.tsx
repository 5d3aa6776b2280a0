import { InnerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';

export function MarketplaceTabs() {
  const { isTradeAvailable } = useConfig();
  return <InnerTabs of={ROUTES.MARKETPLACE} without={isTradeAvailable ? undefined : ROUTES.MARKETPLACE_MY_PROFILE} />;
}
