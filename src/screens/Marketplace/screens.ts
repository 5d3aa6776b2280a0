import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as MarketPlaceActiveOrders,
  ComingSoon as MarketPlaceMyProfile,
  ComingSoon as MarketPlaceWelcomeCreateOrder,
  ComingSoon as MarketPlaceSelectNft,
  ComingSoon as MarketPlaceSelectNftPrice,
  ComingSoon as MarketPlaceCreateOrderSuccess,
  ComingSoon as MarketPlaceOverview,
  ComingSoon as MarketPlaceOverviewOwnerHistory,
  ComingSoon as MarketPlaceProfile,
  ComingSoon as MarketPlaceDelistSuccess,
  ComingSoon as MarketPlaceBuyCheckout,
  ComingSoon as MarketPlaceBuySuccess,
} from '@/components/frame/ComingSoon/ComingSoon';
export { MarketplaceTabs as Marketplace } from './MarketplaceTabs';

export const MarketPlaceOverviewGroup = innerTabs(ROUTES.MARKETPLACE_OVERVIEW_GROUP);
