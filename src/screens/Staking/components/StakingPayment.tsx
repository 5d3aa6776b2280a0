import { useState } from 'react';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import type { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useOperations } from '@/providers/WalletProvider/WalletProvider';
import { feeWithCurrency } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

const ways = {
  stake: { text: 'staking.dailyBoostScreen.confirmationModal', busy: 'staking.stakeLoading' },
  unstake: { text: 'staking.alreadyScreen.confirmationModal', busy: 'staking.unStakeLoading' },
} as const;

type Props = {
  way: keyof typeof ways;
  /** On which the player confirms. */
  sheet: ReturnType<typeof useVisibleHook>;
  plan: string;
  durationDays: number;
  /** As the player reads it. */
  endDate: string;
  boost: number;
  amount: string;
  /** Pays, and shows the result. */
  pay: () => Promise<void>;
};

/** Coins go into a stake, or come back from one. */
export function StakingPayment({ way, sheet, plan, durationDays, endDate, boost, amount, pay }: Props) {
  const { t } = useTexts();
  const { fee } = useOperations();
  const { renderFeeInfoIcon } = useFeeInfo(sheet.close, sheet.open);
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const [isPaying, setIsPaying] = useState(false);
  const { text, busy } = ways[way];

  const confirm = async () => {
    setIsPaying(true);
    await pay().catch((failure: unknown) => {
      if (!handleBlockchainErrors(failure)) errorsHandler(failure, true);
    });
    setIsPaying(false);
  };

  return (
    <>
      <ModalConfirmTransaction
        isVisible={sheet.isVisible}
        close={sheet.close}
        onConfirm={confirm}
        title={t(`${text}.title`)}
        modalHeight={720}
        TransactionDetailsComponent={
          <TransactionSummary
            values={[
              { key: t(`${text}.keys.from`), value: t(`${text}.values.from`) },
              {
                key: t(`${text}.keys.duration`),
                value: t(`${text}.values.duration`, { plan, days: durationDays }),
              },
              { key: t(`${text}.keys.endingOn`), value: endDate },
              { key: t(`${text}.keys.dailyBoost`), value: `${boost}%` },
              { key: t(`${text}.keys.summary`), value: `${amount} ${Coin.zlvp}` },
              {
                key: t('checkout.fields.fee'),
                value: feeWithCurrency(fee?.executeTransaction.ZLV),
                icon: renderFeeInfoIcon(),
              },
            ]}
          />
        }
      />
      <ModalLoader isVisible={isPaying} text={t(busy)} />
      {renderBlockchainErrorsModal()}
    </>
  );
}
