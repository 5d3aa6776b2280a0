import { AmountField } from '@/components/controls/AmountField/AmountField';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { usePayout } from '@/components/payment/Payout/usePayout';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { TransferPage } from '@/components/payment/TransferPage/TransferPage';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { describePayout, subtractCommission } from '@/providers/HeldBalanceProvider/payouts';
import {
  balanceFromWei,
  commissionOf,
  feeWithCurrency,
  isMore,
  numberFormatter,
  toWei,
  UNKNOWN,
  valueFromWei,
} from '@/utils/amounts';
import { Coin } from '@/utils/coins';

/** How much of the gaming balance goes to the player's wallet. */
export function WithdrawScreen() {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { config } = useConfig();
  const { balance, payout: waiting } = useHeldBalance();
  const { renderFeeInfoIcon } = useFeeInfo();
  const { renderFeeInfoIcon: renderCommissionFeeInfoIcon } = useFeeInfo(
    undefined,
    undefined,
    ROUTES.HOW_COMMISSION_FEE,
  );
  const { fee, isBNBEnough, isPaying, confirm, renderPayout } = usePayout({
    onPaidOut: result => replace(ROUTES.WITHDRAW_ZLV_SUCCESS, result),
  });

  const available = balance && balanceFromWei(balance.available).valueLong;
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t('withdrawScreen.errors.digits'),
    rules: [
      {
        isBroken: wei => isMore(wei, available === undefined ? undefined : toWei(available)),
        error: t('withdrawScreen.errors.maxAmountError'),
      },
      { isBroken: !isBNBEnough, error: t('withdrawScreen.errors.bnbNotEnough') },
    ],
  });
  const payout = waiting
    ? describePayout('gaming', waiting)
    : {
        amountWei: String(amount.wei),
        commissionWei: String(commissionOf(amount.wei, config?.zlvWalletWithdrawFeePercentage)),
      };

  return (
    <TransferPage
      picture={<CoinIcon slug={Coin.vzlv} size={32} />}
      title={`${t('withdrawScreen.title')} ${Coin.vzlv}`}
      missingCoin={isBNBEnough ? undefined : Coin.bnb}
      note={<GamingWalletChangeFeature />}
      summary={[
        { key: t('withdrawScreen.blockchainFee'), value: feeWithCurrency(fee), icon: renderFeeInfoIcon(true) },
        {
          key: t('checkout.fields.commissionFee'),
          value: feeWithCurrency(valueFromWei(payout.commissionWei), Coin.vzlv),
          icon: renderCommissionFeeInfoIcon(true),
        },
        {
          key: t('withdrawScreen.totalSummary'),
          value: `${numberFormatter(valueFromWei(subtractCommission(payout)), 18)} ${Coin.zlv}`,
        },
      ]}
      button={t('withdrawScreen.confirmButtonLabel')}
      disabled={(!waiting && !(balance && amount.isReady)) || isPaying}
      onPress={() => confirm(payout)}
      dialogs={renderPayout()}
    >
      <AmountField
        // One that waits is finished before another is ordered.
        amount={waiting ? { ...amount, text: balanceFromWei(payout.amountWei).valueLong, error: undefined } : amount}
        label={t('withdrawScreen.labelAmount')}
        placeholder={t('withdrawScreen.placeholderAmount')}
        available={{ label: `${t('withdrawScreen.labelAvailable')}:`, value: `${available ?? UNKNOWN} ${Coin.vzlv}` }}
        max={available ?? ''}
        isMaxDisabled={!fee || !balance}
        disabled={isPaying || !!waiting}
      />
    </TransferPage>
  );
}
