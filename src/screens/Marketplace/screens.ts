/*
 * Gathers the marketplace screens behind one module, so that importers needn't know their separate
 * paths. The aliases drop the `Screen` or `Tabs` ending of the component names; importers depend
 * on these shorter names, so a component can be renamed in its own module as long as its alias
 * here stays the same.
 */
import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export { MarketPlaceActiveOrdersScreen as MarketPlaceActiveOrders } from './MarketPlaceActiveOrdersScreen';
export { MarketPlaceBuyCheckoutScreen as MarketPlaceBuyCheckout } from './MarketPlaceBuyCheckoutScreen';
export { MarketPlaceBuySuccessScreen as MarketPlaceBuySuccess } from './MarketPlaceBuySuccessScreen';
export { MarketPlaceCreateOrderSuccessScreen as MarketPlaceCreateOrderSuccess } from './MarketPlaceCreateOrderSuccessScreen';
export { MarketPlaceDelistSuccessScreen as MarketPlaceDelistSuccess } from './MarketPlaceDelistSuccessScreen';
export { MarketPlaceMyProfileScreen as MarketPlaceMyProfile } from './MarketPlaceMyProfileScreen';
export { MarketPlaceOverviewOwnerHistoryScreen as MarketPlaceOverviewOwnerHistory } from './MarketPlaceOverviewOwnerHistoryScreen';
export { MarketPlaceOverviewScreen as MarketPlaceOverview } from './MarketPlaceOverviewScreen';
export { MarketPlaceProfileScreen as MarketPlaceProfile } from './MarketPlaceProfileScreen';
export { MarketPlaceSelectNftPriceScreen as MarketPlaceSelectNftPrice } from './MarketPlaceSelectNftPriceScreen';
export { MarketPlaceSelectNftScreen as MarketPlaceSelectNft } from './MarketPlaceSelectNftScreen';
export { MarketPlaceWelcomeCreateOrderScreen as MarketPlaceWelcomeCreateOrder } from './MarketPlaceWelcomeCreateOrderScreen';
export { MarketplaceTabs as Marketplace } from './MarketplaceTabs';

/**
 * Unlike the re-exports above, this value is built here, once, when the module is first loaded.
 * Importers therefore share the same group.
 */
export const MarketPlaceOverviewGroup = innerTabs(ROUTES.MARKETPLACE_OVERVIEW_GROUP);
