import { isRunningInDevClient, settings } from '@/utils/env';

const apiKey = settings.purchasesKey;

export type StoreProduct = { identifier: string; priceString: string };

/** The app store. What is bought there reaches the game server without us. */
export const purchases = {
  isAvailable: Boolean(apiKey) && !isRunningInDevClient,

  /** Names the customer of the purchases that follow; false when the service doesn't take part. */
  async configure(customerId?: string): Promise<boolean> {
    const { default: Purchases, LOG_LEVEL } = await import('react-native-purchases');
    await Purchases.setLogLevel(LOG_LEVEL.ERROR);
    Purchases.configure({ apiKey: apiKey ?? '', appUserID: customerId });
    return Purchases.isConfigured();
  },

  async getProducts(ids: string[]): Promise<StoreProduct[]> {
    const { default: Purchases, PRODUCT_CATEGORY } = await import('react-native-purchases');
    return Purchases.getProducts(ids, PRODUCT_CATEGORY.NON_SUBSCRIPTION);
  },

  /** Ends when the player has paid. */
  async buy(productId: string, attributes: Record<string, string> = {}): Promise<void> {
    const { default: Purchases, PURCHASE_TYPE } = await import('react-native-purchases');
    await Purchases.setAttributes(attributes);
    await Purchases.purchaseProduct(productId, null, PURCHASE_TYPE.INAPP);
  },

  /** The service's name for a failure, if it has one. */
  async nameFailure(failure: unknown): Promise<string> {
    const { PURCHASES_ERROR_CODE } = await import('react-native-purchases');
    const code = (failure as { code?: unknown } | undefined)?.code;
    return Object.entries(PURCHASES_ERROR_CODE).find(entry => entry[1] === code)?.[0] ?? '';
  },
};
