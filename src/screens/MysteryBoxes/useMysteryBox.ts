import { useApolloClient } from '@apollo/client/react';
import { GET_MYSTERY_BOX_PAYMENTS_OPTIONS } from '@/api/documents/market';
import { fetchRecord } from '@/api/requests';
import type { LootboxSaleOption } from '@/api/types';
import { useLoader } from '@/providers/loaders/useLoader';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isPaymentOptionInAppPurchase, STORE } from '@/utils/prices';

/** The bundles as they can be paid here: what the store names no price for isn't sold by it. */
export const toOptions = (sold: LootboxSaleOption[], prices: Record<string, string>): LootboxSaleOption[] =>
  sold
    .map(option => ({
      ...option,
      payments: option.payments
        .map(payment => (payment.productId ? { ...payment, priceString: prices[payment.productId] } : payment))
        .filter(payment => !isPaymentOptionInAppPurchase(payment) || payment.priceString),
    }))
    .filter(({ payments }) => payments.length > 0);

/** In how many boxes at a time they are sold, and for how much. */
export function useMysteryBox() {
  const client = useApolloClient();
  const { getMysteyboxPrices } = useStorePurchase();

  async function load() {
    const { lootboxSaleOptions: sold } = await fetchRecord(client, GET_MYSTERY_BOX_PAYMENTS_OPTIONS, {});
    const products = await getMysteyboxPrices(
      sold.flatMap(({ payments }) => payments.flatMap(({ productId }) => productId || [])),
    );
    const prices = Object.fromEntries(products.map(({ identifier, priceString }) => [identifier, priceString]));
    const options = toOptions(sold, prices);
    if (!options.length) throw new Error('No box can be paid here now');
    return options;
  }
  const { value: paymentOptions, isFailed, reload } = useLoader({ key: 'boxes', load });

  const single = paymentOptions?.find(({ count }) => count === 1)?.payments[0];
  return {
    paymentOptions,
    isFailed,
    reload,
    /** Of one box; nothing when they are sold only by several. */
    parsedPrice: single && (single.priceString ?? balanceFromWei(single.amountWei).valueLong),
    parsedToken: single?.token ?? Coin.zlv,
    parsedTokenString: single?.token === STORE ? '' : (single?.token ?? Coin.zlv),
  };
}
