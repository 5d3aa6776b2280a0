import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';

export {
  ComingSoon as WelcomeNftRoyalWork,
  ComingSoon as HowNftRoyalWork,
  ComingSoon as NftRoyalActiveOrder,
  ComingSoon as NftRoyalHistory,
  ComingSoon as NftRoyalCreateGameWelcome,
  ComingSoon as NftRoyalGameConfigurations,
  ComingSoon as NftRoyalEnterCoinsAmount,
  ComingSoon as NftRoyalCreateGameSuccess,
  ComingSoon as NftRoyalPlayGame,
  ComingSoon as NftRoyalGameHistory,
} from '@/components/frame/ComingSoon/ComingSoon';

export const NftRoyalMain = innerTabs(ROUTES.NFT_ROYAL_MAIN);
