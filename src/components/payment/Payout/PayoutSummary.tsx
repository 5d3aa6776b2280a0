import type { ReactNode } from 'react';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { type HeldBalanceKind, type Payout, subtractCommission } from '@/providers/HeldBalanceProvider/payouts';
import { balanceFromWei, feeWithCurrency, numberFormatter, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Ends = { from: [TextKey, TextKey]; to: [TextKey, TextKey] };

const ends: Record<HeldBalanceKind, Ends> = {
  gaming: {
    from: ['checkout.fields.from', 'checkout.fields.gamingWallet'],
    to: ['checkout.fields.to', 'checkout.fields.mainWallet'],
  },
  rewards: {
    from: ['wallet.rewards.confirmationModal.keys.from', 'wallet.rewards.confirmationModal.values.rewardsWallet'],
    to: ['wallet.rewards.confirmationModal.keys.to', 'wallet.rewards.confirmationModal.values.mainWallet'],
  },
};

type Props = {
  kind: HeldBalanceKind;
  payout: Payout;
  /** With its coin. */
  fee: string | undefined;
  isDone?: boolean;
  /** Explain the figures beside them. */
  feeIcon: ReactNode;
  commissionIcon: ReactNode;
};

/** What leaves a balance, what it costs, and what arrives in the wallet. */
export function PayoutSummary({ kind, payout, fee, isDone = false, feeIcon, commissionIcon }: Props) {
  const { t } = useTexts();
  const { from, to } = ends[kind];
  const isGaming = kind === 'gaming';
  const total = numberFormatter(valueFromWei(subtractCommission(payout)), isGaming ? 18 : 4);
  return (
    <TransactionSummary
      values={[
        { key: t(from[0]), value: t(from[1]) },
        { key: t(to[0]), value: t(to[1]) },
        isGaming &&
          !isDone && {
            key: t('checkout.fields.amount'),
            value: `${balanceFromWei(payout.amountWei).valueLong} ${Coin.vzlv}`,
          },
        fee && { key: t('checkout.fields.fee'), value: fee, icon: feeIcon },
        isGaming &&
          (isDone || payout.commissionWei !== '0') && {
            key: t('checkout.fields.commissionFee'),
            value: feeWithCurrency(valueFromWei(payout.commissionWei), Coin.vzlv),
            icon: commissionIcon,
          },
        { key: t('checkout.fields.totalSummary'), value: `${total} ${isGaming ? Coin.zlv : Coin.zlvp}` },
      ]}
    />
  );
}
