import type { Rank } from '@/api/types';
import type { StoreProduct } from '@/platform/purchases';
import { isAvailableForMint, isMintedFree } from '@/providers/RankProvider/ranks';
import { Coin } from '@/utils/coins';
import { LOOTBOX, type PaymentOption, STORE } from '@/utils/prices';

/** How a pet of the rank can be paid: not at all while the rank can't be minted. Only the store knows its prices. */
export function mintTerms(rank: Rank | undefined, canUsePayments: boolean, products: StoreProduct[]) {
  const options: PaymentOption[] = rank && isAvailableForMint(rank, canUsePayments) ? rank.payments : [];
  const payments = options.map(option => {
    if (option.token !== STORE) return option;
    return { ...option, priceString: products.find(({ identifier }) => identifier === option.productId)?.priceString };
  });
  const boxMint = payments.find(({ token }) => token === LOOTBOX);
  return {
    payments,
    defaultPayment: boxMint ?? payments.find(({ token }) => token === Coin.zlv),
    isBoxMint: boxMint !== undefined,
    isFree: Boolean(isMintedFree(rank) || rank?.whitelistFreeMintsCount || boxMint),
  };
}
