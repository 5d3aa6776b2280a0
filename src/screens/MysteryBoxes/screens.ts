export {
  ComingSoon as MysteryBoxPurchaseWelcome,
  ComingSoon as MysteryBoxPurchase,
  ComingSoon as MysteryBoxPurchaseCheckout,
  ComingSoon as MysteryBoxPurchaseSuccess,
} from '@/components/frame/ComingSoon/ComingSoon';

export { MysteryBoxesMainScreen as MysteryBoxMain } from './MysteryBoxesMainScreen';
