/*
 * Turns a deal into the rows of a transaction summary, the same way for buying, selling and
 * delisting. The hook returns a builder, so a caller can make rows from whatever it knows at that
 * stage: parts left undefined yield false in place of a row.
 */
import type { ReactNode } from 'react';
import type { SummaryRow } from '@/components/controls/TransactionSummary/TransactionSummary';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { feeWithCurrency } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { ImageWithName } from './ImageWithName';

export type PetDeal = {
  kind: 'buy' | 'sell' | 'delist';
  pet: { name: string; imageUrl: string };
  /** Whom the player buys from. */
  seller?: string;
  /** In ZLV. */
  commission?: string;
  /** With its coin. */
  fee?: string;
  /**
   * Shown with the fee row, so it has no effect when `fee` is undefined.
   */
  feeIcon?: ReactNode;
  /** With its coin. */
  total?: string;
};

/** What the player reads of a pet that is bought, offered or withdrawn, before and after it. */
export function useDealRows() {
  const { t } = useTexts();
  const { config } = useConfig();
  // These two swap places with `kind`: a sale goes from wallet to marketplace, a delisting from
  // marketplace to wallet. A purchase also ends in the wallet, but starts at the seller's address
  // when one is given.
  const wallet = t('checkout.fields.nftWallet');
  const marketplace = t('checkout.fields.nftMarketplace');
  return ({ kind, pet, seller, commission, fee, feeIcon, total }: PetDeal): (SummaryRow | false)[] => [
    { key: t('checkout.fields.nft'), value: <ImageWithName petImg={pet.imageUrl} petName={pet.name} /> },
    seller
      ? { key: t('wallet.fromAddress'), value: seller }
      : { key: t('checkout.fields.from'), value: kind === 'sell' ? wallet : marketplace },
    { key: t('checkout.fields.to'), value: kind === 'sell' ? marketplace : wallet },
    commission !== undefined && {
      key: `${t('checkout.fields.commissionFee')} (${config?.marketplaceTransactionFeePercentage ?? 0}%)`,
      value: feeWithCurrency(commission, Coin.zlv),
    },
    fee !== undefined && { key: t('checkout.fields.fee'), value: fee, icon: feeIcon },
    total !== undefined && { key: t('checkout.fields.totalSummary'), value: total },
  ];
}
