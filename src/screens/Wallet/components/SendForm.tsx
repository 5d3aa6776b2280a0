/*
 * Lays out the page for sending a coin or a pet, while the state and the sending itself live in
 * the form passed in. The address is typed or scanned into the form, the page's button opens the
 * confirmation, and confirming goes through local authentication to form.send. The caller supplies
 * what differs between the uses: picture, amount field, total and the rows to confirm.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Input } from '@/components/controls/Input/Input';
import { type SummaryRow, TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useLocalAuthentication } from '@/components/frame/AppLock/useLocalAuthentication';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { TransferPage } from '@/components/payment/TransferPage/TransferPage';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';
import { feeWithCurrency } from '@/utils/amounts';
import type { Coin } from '@/utils/coins';
import type { useSendForm } from '../useSendForm';

type Props = {
  /**
   * Typed from the hook itself, so a change in what useSendForm returns shows up here at compile
   * time.
   */
  form: ReturnType<typeof useSendForm>;
  /** What is sent. */
  picture: ReactNode;
  title: string;
  fee: string | undefined;
  /** How much of it. */
  amountField?: ReactNode;
  /**
   * Shown twice, on the page and again in the confirmation.
   */
  warning: string;
  /** Offers to deposit this coin. */
  missingCoin?: Coin;
  /**
   * Left out where there is nothing to add up; both summaries then get undefined in its place.
   */
  total?: SummaryRow;
  button: string;
  /**
   * The caller's own condition, such as a valid amount, on top of the form's check; it counts as
   * met when not given.
   */
  isReady?: boolean;
  /** What the player confirms, before and after the address. */
  confirmed: SummaryRow[];
  renderErrors: () => ReactNode;
};

/** Where the player says to whom something of the wallet goes, and confirms it. */
export function SendForm({
  form,
  picture,
  title,
  fee,
  amountField,
  warning,
  missingCoin,
  total,
  button,
  isReady = true,
  confirmed,
  renderErrors,
}: Props) {
  const { t } = useTexts();
  const { isLowWindow } = useDimensions();
  const { confirmation, isSending } = form;
  const { localAuth, renderPassCodeCheck } = useLocalAuthentication();
  // The hook gets the confirmation's close and open, so it can take the dialog away for the fee's
  // explanation and bring it back afterwards.
  const { renderFeeInfoIcon } = useFeeInfo(confirmation.close, confirmation.open);
  // A scanned code goes to form.scan and typed text to form.type, so the form can treat the two
  // differently.
  const { scanButton, scannerModal } = useQrCodeScanner('wallet', form.scan);
  // Both summaries build on this row. The confirmation sets its own key after the spread; before
  // it, the page's label would win.
  const feeRow = { key: t('withdrawScreen.blockchainFee'), value: feeWithCurrency(fee) };
  // The button obeys form.problem while the field shows form.error, so it can be disabled before
  // the player sees a message. isSending locks both the button and the field, which keeps the
  // address unchanged while it is being used. The confirmation shows the address trimmed, so a
  // pasted one with spaces around it appears without them.
  return (
    <TransferPage
      picture={picture}
      title={title}
      missingCoin={missingCoin}
      note={<AlertCard type="warning" text={warning} />}
      summary={[{ ...feeRow, icon: renderFeeInfoIcon(true) }, total]}
      button={button}
      disabled={!isReady || !!form.problem || isSending}
      onPress={confirmation.open}
      dialogs={
        <>
          <ModalConfirmTransaction
            isVisible={confirmation.isVisible}
            close={confirmation.close}
            handleAuth={action => localAuth(() => void action())}
            onConfirm={form.send}
            modalHeight={isLowWindow ? '90%' : undefined} // for the whole address
            textWarning={warning}
            TransactionDetailsComponent={
              <TransactionSummary
                values={[
                  ...confirmed,
                  { key: t('checkout.fields.to'), value: form.text.trim() },
                  { ...feeRow, key: t('checkout.fields.fee'), icon: renderFeeInfoIcon() },
                  total && { ...total, key: t('checkout.fields.totalSummary') },
                ]}
              />
            }
          />
          {scannerModal()}
          <ModalLoader isVisible={isSending} text={t('wallet.loadingWithdraw')} />
          {renderErrors()}
          {renderPassCodeCheck()}
        </>
      }
    >
      <Input
        label={t('withdrawScreen.labelAddress')}
        placeholder={t('withdrawScreen.placeholderAddress')}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        value={form.text}
        onChangeText={form.type}
        onBlur={form.leave}
        error={form.error}
        disabled={isSending}
        component={scanButton()}
        style={styles.besideScan}
      />
      {amountField}
    </TransferPage>
  );
}

/**
 * Keeps a long address from running under the scan button at the field's right end.
 */
const styles = StyleSheet.create({ besideScan: { paddingRight: scale(48) } });
