import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { useCharge } from '@/hooks/useCharge';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError } from '@/providers/errors/toasts';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import {
  describePayout,
  type HeldBalanceKind,
  OtherPayoutError,
  payOut,
  type Payout,
} from '@/providers/HeldBalanceProvider/payouts';
import type { FeeEstimate } from '@/providers/WalletProvider/types';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { useBalances, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { balanceFromWei, coversFee, feeWithCurrency } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { PayoutSummary } from './PayoutSummary';

type Look = {
  /** Of the sheet on which the player confirms. */
  title: TextKey;
  /** Names it in a notice. */
  transaction: TextKey;
  busy: TextKey;
  /** Stands on the sheet while nothing worse does. */
  warning?: TextKey;
  /** In BNB, as the player confirms it. */
  getFee: (fee: FeeEstimate) => string;
};

const looks: Record<HeldBalanceKind, Look> = {
  gaming: {
    title: 'checkout.fields.modalTitle',
    transaction: 'withdrawScreen.transaction',
    busy: 'wallet.loadingWithdraw',
    getFee: ({ executeTransaction }) => executeTransaction.ZLV,
  },
  rewards: {
    title: 'wallet.rewards.confirmationModal.title',
    transaction: 'wallet.transactions.reward.Claim.title',
    busy: 'wallet.rewards.claimLoading',
    warning: 'wallet.rewards.confirmationModal.warning',
    getFee: ({ nftTransfer }) => nftTransfer,
  },
};

type Options = {
  /** Shows the result. */
  onPaidOut: (result: Awaited<ReturnType<typeof payOut>>) => void;
  /** The server pays out rewards only to who has minted a pet. */
  onPetMissing?: () => void;
};

/** Moves what the player confirms from the balance of the tab to their wallet; see `payOut`. */
export function usePayout({ onPaidOut, onPetMissing }: Options) {
  const { t } = useTexts();
  const client = useApolloClient();
  const operations = useOperations();
  const { walletBalance, reloadBalance } = useBalances();
  const charge = useCharge();
  const { kind, payout: waiting, reload } = useHeldBalance();
  const { title, transaction, busy, warning, getFee } = looks[kind];
  const sheet = useVisibleHook();
  const { renderFeeInfoIcon } = useFeeInfo(sheet.close, sheet.open);
  const { renderFeeInfoIcon: renderCommissionFeeInfoIcon } = useFeeInfo(
    sheet.close,
    sheet.open,
    ROUTES.HOW_COMMISSION_FEE,
  );
  /** What the sheet shows. */
  const [payout, setPayout] = useState<Payout>();
  const [isPaying, setIsPaying] = useState(false);
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();

  const { fee: fees } = operations;
  const fee = fees ? getFee(fees) : undefined;
  const isBNBEnough = coversFee(walletBalance?.bnb, fee);

  function show(next: Payout) {
    setPayout(next);
    sheet.open();
  }

  function explain(failure: unknown) {
    const isPotEmpty = /transfer amount exceeds balance/.test(String((failure as { reason?: unknown } | null)?.reason));
    if (failure instanceof OtherPayoutError) {
      if (failure.payout) show(describePayout(kind, failure.payout));
      else toastError(t('wallet.payoutGone.title'), t('wallet.payoutGone.text'));
    } else if (failure instanceof WalletError && failure.code === 'PRICE_RISEN') {
      // It has left the balance already, and is fetched with the next press.
      toastError(t('wallet.payoutDearer.title'), t('wallet.payoutDearer.text'));
    } else if (isGraphqlError(failure, 'CLAIM_NO_SELF_MINTED_PETS') && onPetMissing) onPetMissing();
    else if (isPotEmpty) toastError(undefined, t('wallet.rewards.claimBusy'));
    else if (isGraphqlError(failure, 'VIRTUAL_WALLET_INSUFFICIENT_FUNDS'))
      toastError(undefined, t('checkout.errors.insufficientVirtualBalance'));
    else if (!handleBlockchainErrors(failure)) errorsHandler(failure, true);
  }

  async function pay() {
    if (!payout) return;
    setIsPaying(true);
    // Of a claim, the server pays out what there is by then.
    const amount = kind === 'gaming' ? `: ${balanceFromWei(payout.amountWei).valueLong} ${Coin.vzlv}` : '';
    try {
      const result = await payOut(kind, payout, t(transaction) + amount, { client, wallet: operations, charge });
      void reload();
      onPaidOut(result);
    } catch (failure) {
      void reload();
      void reloadBalance(true);
      explain(failure);
    }
    setIsPaying(false);
  }

  return {
    fee,
    isBNBEnough,
    isPaying,
    /** Opens the sheet: with what waits already, if something does, else with what is asked for. */
    confirm: (wanted: Payout) => show(waiting ? describePayout(kind, waiting) : wanted),
    renderPayout: () => (
      <>
        <ModalConfirmTransaction
          isVisible={sheet.isVisible}
          close={sheet.close}
          onConfirm={pay}
          title={t(title)}
          modalHeight={kind === 'gaming' ? 720 : 600}
          disabled={!isBNBEnough}
          showDeposit={!isBNBEnough}
          textWarning={isBNBEnough ? warning && t(warning) : t('checkout.errors.bnbNotEnough')}
          alertType={isBNBEnough ? 'warning' : 'error'}
          TransactionDetailsComponent={
            payout && (
              <PayoutSummary
                kind={kind}
                payout={payout}
                fee={fee && feeWithCurrency(fee)}
                feeIcon={renderFeeInfoIcon()}
                commissionIcon={renderCommissionFeeInfoIcon()}
              />
            )
          }
        />
        <ModalLoader isVisible={isPaying} text={t(busy)} timeout={0} />
        {renderBlockchainErrorsModal()}
      </>
    ),
  };
}
