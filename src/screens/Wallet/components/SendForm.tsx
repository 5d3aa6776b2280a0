import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Divider } from '@/components/controls/Divider/Divider';
import { Input } from '@/components/controls/Input/Input';
import { type SummaryRow, TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useLocalAuthentication } from '@/components/frame/AppLock/useLocalAuthentication';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { feeWithCurrency } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import type { useSendForm } from '../useSendForm';

type Props = {
  form: ReturnType<typeof useSendForm>;
  /** What is sent. */
  picture: ReactNode;
  title: string;
  fee: string | undefined;
  /** How much of it. */
  amountField?: ReactNode;
  warning: string;
  /** Offers to deposit this coin. */
  missingCoin?: Coin;
  total?: SummaryRow;
  button: string;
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
  const styles = useThemedStyles(createStyles);
  const { balanceReloading, reloadBalance } = useWallet();
  const { confirmation, isSending } = form;
  const { localAuth, renderPassCodeCheck } = useLocalAuthentication();
  const { renderFeeInfoIcon } = useFeeInfo(confirmation.close, confirmation.open);
  const { scanButton, scannerModal } = useQrCodeScanner('wallet', form.scan);
  const deposit = useVisibleHook();
  const feeRow = { key: t('withdrawScreen.blockchainFee'), value: feeWithCurrency(fee) };
  return (
    <Page>
      <NavigationBar filled={false} backIcon="leftArrow">
        <View style={styles.bar}>
          {picture}
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
      </NavigationBar>
      <PullToRefresh
        keyboardDismiss
        refreshing={balanceReloading}
        onRefresh={() => reloadBalance(false)}
        textLoading={t('pullToRefresh.reloadBalance.text')}
        renderItem={() => (
          <View style={styles.form}>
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
            {missingCoin && (
              <Button
                type="text"
                size="md"
                title={t('withdrawScreen.depositButtonLabel')}
                iconName="plus"
                iconColor="green"
                onPress={deposit.open}
              />
            )}
            <AlertCard type="warning" text={warning} />
          </View>
        )}
      />
      <Divider />
      <TransactionSummary
        values={[{ ...feeRow, icon: renderFeeInfoIcon(true) }, total]}
        containerStyle={styles.summary}
      />
      <ButtonsBottom
        safe
        title={button}
        disabled={!isReady || !!form.problem || isSending}
        onPress={confirmation.open}
        containerStyle={styles.button}
      />

      <ModalConfirmTransaction
        isVisible={confirmation.isVisible}
        close={confirmation.close}
        handleAuth={action => localAuth(() => void action())}
        onConfirm={form.send}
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
      <ModalDeposit isVisible={deposit.isVisible} setIsVisible={deposit.setIsVisible} coin={missingCoin ?? Coin.bnb} />
      {scannerModal()}
      <ModalLoader isVisible={isSending} text={t('wallet.loadingWithdraw')} />
      {renderErrors()}
      {renderPassCodeCheck()}
    </Page>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    bar: { flexDirection: 'row', alignItems: 'center', gap: scale(8), flexShrink: 1 },
    title: {
      ...font({ size: 16, height: 24, weight: '700' }),
      flexShrink: 1,
      color: themePalettes[theme].text.primary,
    },
    form: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    besideScan: { paddingRight: scale(48) },
    summary: { paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    button: { paddingTop: 0 },
  });
