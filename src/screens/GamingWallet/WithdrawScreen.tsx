import { KeyboardAvoidingView, StyleSheet, Text, View } from 'react-native';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Divider } from '@/components/controls/Divider/Divider';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { usePayout } from '@/components/payment/Payout/usePayout';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { describePayout, subtractCommission } from '@/providers/HeldBalanceProvider/payouts';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { balanceFromWei, commissionOf, feeWithCurrency, numberFormatter, toWei, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isIOS } from '@/utils/env';

/** How much of the gaming balance goes to the player's wallet. */
export function WithdrawScreen() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { replace } = useNavigation();
  const { config } = useConfig();
  const { balanceReloading, reloadBalance } = useWallet();
  const { balance, payout: waiting } = useHeldBalance();
  const { renderFeeInfoIcon } = useFeeInfo();
  const { renderFeeInfoIcon: renderCommissionFeeInfoIcon } = useFeeInfo(
    undefined,
    undefined,
    ROUTES.HOW_COMMISSION_FEE,
  );
  const deposit = useVisibleHook();
  const { fee, isBNBEnough, isPaying, confirm, renderPayout } = usePayout({
    onPaidOut: result => replace(ROUTES.WITHDRAW_ZLV_SUCCESS, result),
  });

  const available = balanceFromWei(balance?.available).valueLong;
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t('withdrawScreen.errors.digits'),
    rules: [
      { isBroken: wei => wei > toWei(available), error: t('withdrawScreen.errors.maxAmountError') },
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
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar filled={false} backIcon="leftArrow">
          <View style={styles.bar}>
            <CoinIcon slug={Coin.vzlv} size={32} />
            <Text role="heading" style={styles.title}>
              {t('withdrawScreen.title')} {Coin.vzlv}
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
              <AmountField
                // One that waits is finished before another is ordered.
                amount={
                  waiting ? { ...amount, text: balanceFromWei(payout.amountWei).valueLong, error: undefined } : amount
                }
                label={t('withdrawScreen.labelAmount')}
                placeholder={t('withdrawScreen.placeholderAmount')}
                available={{ label: `${t('withdrawScreen.labelAvailable')}:`, value: `${available} ${Coin.vzlv}` }}
                max={available}
                isMaxDisabled={!fee}
                disabled={isPaying || !!waiting}
              />
              {!isBNBEnough && (
                <Button
                  type="text"
                  size="md"
                  title={t('withdrawScreen.depositButtonLabel')}
                  iconName="plus"
                  iconColor="green"
                  onPress={deposit.open}
                />
              )}
              <GamingWalletChangeFeature />
            </View>
          )}
        />
        <Divider />
        <TransactionSummary
          values={[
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
          containerStyle={styles.summary}
        />
        <ButtonsBottom
          safe
          title={t('withdrawScreen.confirmButtonLabel')}
          disabled={(!waiting && !amount.isReady) || isPaying}
          onPress={() => confirm(payout)}
          containerStyle={styles.button}
        />
        <ModalDeposit isVisible={deposit.isVisible} setIsVisible={deposit.setIsVisible} coin={Coin.bnb} />
        {renderPayout()}
      </Page>
    </KeyboardAvoidingView>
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
    summary: { paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    button: { paddingTop: 0 },
  });
