/*
 * Collects an address and an amount for one coin, checks them, sends the coin and moves on to the
 * success screen. useSendForm holds the address, the fee state and the sending, useAmount holds
 * the amount and its rules, and SendForm draws both. The two hooks lean on each other: the sending
 * reads the amount, and the amount's rules read whether there is enough BNB for the fee.
 */
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useBalances, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { numberFormatter, toWei } from '@/utils/amounts';
import { Coin, getMaxValue } from '@/utils/coins';
import { SendForm } from './components/SendForm';
import { useSendForm } from './useSendForm';

/**
 * Decimal strings in units of the coin, converted with toWei when compared. A coin not listed here
 * gets a limit of 0.
 */
const MINIMUM: Partial<Record<Coin, string>> = { BNB: '0.001', BUSD: '1', ZLV: '1', ZLVP: '1' };
/** Of BNB, so much stays back. */
const REST = toWei('0.0001');

/** Sends a coin of the wallet to any address. */
export function WalletCoinsWithdrawScreen({ route }: ScreenProps<typeof ROUTES.WALLET_COINS_WITHDRAW>) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { getCoinBalances } = useBalances();
  const { fee: fees, transferCoin } = useOperations();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  // The route carries the balance as it was when the screen was opened. The current one with the
  // same name takes precedence, so the limits follow a reload.
  const balance = getCoinBalances().find(({ name }) => name === route.params.balance.name) ?? route.params.balance;
  const coin = balance.name;
  // Undefined until the fees are known, or if the coin has no trade fee. The button for the
  // maximum stays disabled then.
  const fee = fees?.trade[coin as keyof typeof fees.trade];

  const form = useSendForm({
    fee,
    explain: handleBlockchainErrors,
    // Uses amount and value, which are declared further down. That works because it runs on a
    // submit, after the render has set them; calling it during the render would throw.
    async send(to) {
      const transactionResult = await transferCoin(
        to,
        amount.text,
        coin,
        `${t('withdrawScreen.transaction')}: ${value}`,
      );
      // Replaces the form, so no filled-in form stays beneath the success screen to be sent again.
      replace(ROUTES.WALLET_COINS_WITHDRAW_SUCCESS, {
        transactionValue: amount.text,
        transactionCoin: coin,
        balance,
        addressTo: form.text.trim(),
        transactionResult,
      });
    },
  });
  const isBnb = coin === Coin.bnb;
  const limit = MINIMUM[coin] ?? '0';
  // With 0.5 BNB, 0.4999 can be sent. A balance under the reserve makes this negative, so every
  // amount is too much. Other coins can be sent to the last unit.
  const available = isBnb ? toWei(balance.value) - REST : toWei(balance.value);
  const tooMuch = t('withdrawScreen.errors.maxAmountError');
  const noFee = t('withdrawScreen.errors.bnbNotEnough');
  // The fee rule doesn't look at the amount and spares BNB itself. The limit is inclusive: exactly
  // 1 BUSD passes, 0.99 doesn't.
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t('withdrawScreen.errors.digits'),
    rules: [
      { isBroken: wei => wei > available, error: tooMuch },
      { isBroken: !isBnb && !form.isBNBEnough, error: noFee },
      { isBroken: wei => wei < toWei(limit), error: t('withdrawScreen.errors.minLimit', { limit, coin }) },
    ],
  });
  const value = `${numberFormatter(amount.text)} ${coin}`;
  // Recognises the two errors by their text, so the rules above must use these same constants. The
  // coin then offered is BNB if the fee can't be paid, otherwise the coin being sent.
  const isShort = amount.error === tooMuch || amount.error === noFee;

  return (
    <SendForm
      form={form}
      picture={<CoinIcon slug={coin} size={32} />}
      title={`${t('withdrawScreen.title')} ${coin}`}
      fee={fee}
      amountField={
        <AmountField
          amount={amount}
          label={t('withdrawScreen.labelAmount')}
          placeholder={t('withdrawScreen.placeholderAmount')}
          available={{
            label: `${t('withdrawScreen.labelAvailable')}:`,
            value: `${numberFormatter(balance.presentationValueLong)} ${coin}`,
          }}
          max={getMaxValue(balance, fee)}
          isMaxDisabled={!fee}
          disabled={form.isSending}
        />
      }
      missingCoin={isShort ? (form.isBNBEnough ? coin : Coin.bnb) : undefined}
      warning={t('withdrawScreen.withdrawWarningText')}
      total={{ key: t('withdrawScreen.totalSummary'), value }}
      button={t('withdrawScreen.confirmButtonLabel')}
      isReady={amount.isReady}
      confirmed={[
        { key: t('checkout.fields.transaction'), value: t('withdrawScreen.transaction') },
        { key: t('checkout.fields.from'), value: t('checkout.wallet', { coin }) },
      ]}
      renderErrors={renderBlockchainErrorsModal}
    />
  );
}
