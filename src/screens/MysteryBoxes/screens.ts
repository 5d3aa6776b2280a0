export { MysteryBoxesMainScreen as MysteryBoxMain } from './MysteryBoxesMainScreen';
export { MysteryBoxesPurchaseScreen as MysteryBoxPurchase } from './MysteryBoxesPurchaseScreen';
export { MysteryBoxesPurchaseWelcomeScreen as MysteryBoxPurchaseWelcome } from './MysteryBoxesPurchaseWelcomeScreen';
export { MysteryBoxPurchaseCheckoutScreen as MysteryBoxPurchaseCheckout } from './MysteryBoxPurchaseCheckoutScreen';
export { MysteryBoxPurchaseSuccessScreen as MysteryBoxPurchaseSuccess } from './MysteryBoxPurchaseSuccessScreen';
