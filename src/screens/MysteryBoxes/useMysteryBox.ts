import { useEffect, useEffectEvent, useState } from 'react';
import { GET_MYSTERY_BOX_PAYMENTS_OPTIONS } from '@/api/documents/market';
import type { LootboxSaleOption } from '@/api/types';
import { useRecord } from '@/providers/loaders/useRecord';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isPaymentOptionInAppPurchase, STORE } from '@/utils/prices';

type Prices = Record<string, string>;

/** The bundles as they can be paid here, with the store's own prices. */
export function toOptions(sold: LootboxSaleOption[], hasStore: boolean, prices: Prices): LootboxSaleOption[] {
  return sold
    .map(option => ({
      ...option,
      payments: option.payments
        .filter(payment => hasStore || !isPaymentOptionInAppPurchase(payment))
        .map(payment => (payment.productId ? { ...payment, priceString: prices[payment.productId] } : payment)),
    }))
    .filter(({ payments }) => payments.length > 0);
}

/** In how many boxes at a time they are sold, and for how much. */
export function useMysteryBox() {
  const { inAppPurchasesAvailable, getMysteyboxPrices } = useStorePurchase();
  const { data, isFailed, reload } = useRecord(GET_MYSTERY_BOX_PAYMENTS_OPTIONS, {});
  const sold = data?.lootboxSaleOptions;
  /** Nothing until the store has answered. */
  const [prices, setPrices] = useState<Prices>();

  const askStore = useEffectEvent(async (options: LootboxSaleOption[]) => {
    const ids = options.flatMap(({ payments }) => payments.flatMap(({ productId }) => productId || []));
    const products = await getMysteyboxPrices(ids);
    setPrices(Object.fromEntries(products.map(({ identifier, priceString }) => [identifier, priceString])));
  });
  useEffect(() => {
    if (sold) void askStore(sold);
  }, [sold]);

  const paymentOptions = sold && prices && toOptions(sold, inAppPurchasesAvailable, prices);
  const single = paymentOptions?.find(({ count }) => count === 1)?.payments[0];
  return {
    paymentOptions,
    isFailed,
    reload,
    /** Of one box. */
    parsedPrice: single && (single.priceString ?? balanceFromWei(single.amountWei).valueLong),
    parsedToken: single?.token ?? Coin.zlv,
    parsedTokenString: single?.token === STORE ? '' : (single?.token ?? Coin.zlv),
  };
}
