/*
 * Draws the checkout around `useCheckoutScreen`, which decides what pays, whether it can, and runs
 * the purchase. The bottom button calls `checkout.confirm`; that either starts the purchase or
 * opens the confirmation sheet, whose own button calls `checkout.purchase`. The source field, the
 * summary and the sheet all read the same `payment` and `funds`, so they agree even while an offer
 * changes behind a confirmed deal. The only state kept here is whether the source list and the
 * deposit dialog are open.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Divider } from '@/components/controls/Divider/Divider';
import { Placeholder } from '@/components/controls/Placeholder/Placeholder';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { feeWithCurrency } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { getPrice, isPaymentOptionInAppPurchase } from '@/utils/prices';
import { CheckoutSummary } from './CheckoutSummary';
import { PurchasingFromCoins } from './PurchasingFromCoins';
import { PurchasingFromInput, SOURCE_HEIGHT } from './PurchasingFromInput';
import { type Purchase, useCheckoutScreen } from './useCheckoutScreen';

/**
 * Whatever the component doesn't take out by name is passed to the hook, so a new field of
 * `Purchase` reaches it without a change here.
 */
type Props = Purchase & {
  /**
   * Title and text fall back to the general checkout heading, each on its own.
   */
  title?: string;
  text?: string;
  /** The prices are still on their way. */
  isPricing?: boolean;
  /** What the player confirms beside the fee and the price, in place of `withConfirmation` and the source. */
  confirmedRows?: ComponentProps<typeof TransactionSummary>['values'];
  /** What is bought. */
  TransactionDetailsComponent?: ReactNode;
  /**
   * Applied after the default bordered box, so it can override it; without details neither is
   * drawn.
   */
  transactionDetailsStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of "Confirm and Purchase". */
  buttonText?: string;
  /** Before the price, in place of "Amount". */
  priceText?: string;
};

/** Where everything that the server prices is paid. The caller's top bar stands above it. */
export function CheckoutScreen({
  title,
  text,
  isPricing = false,
  confirmedRows,
  TransactionDetailsComponent,
  transactionDetailsStyle,
  containerStyle,
  buttonText,
  priceText,
  ...purchase
}: Props) {
  // Read from `purchase` and not taken out in the parameters, because the hook needs both as well.
  const { isFree = false, withConfirmation } = purchase;
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // The pull-to-refresh spinner follows the wallet's flag, not the promise that `checkout.refresh`
  // returns.
  const { balanceReloading } = useBalances();
  const checkout = useCheckoutScreen(purchase);
  // `payment` and `funds` are undefined while there is no option to pay with, hence the guards
  // below. `isPurchasing` is narrower than a confirmed deal: it's false while the sheet waits for
  // an answer.
  const { payment, options, coins, rewards, funds, confirmation, isPurchasing } = checkout;
  // The fee icon on the sheet gets the means to close and reopen it. `confirmation.close` only
  // hides the sheet; the confirmed deal is released by `checkout.cancel`, so the sheet comes back
  // with the same price and fee.
  const { renderFeeInfoIcon } = useFeeInfo(confirmation.close, confirmation.open);
  const list = useVisibleHook();
  const deposit = useVisibleHook();

  // `options` already lacks store purchases where there is no store. With a single option left,
  // the source field can't be pressed and shows no arrow.
  const hasOthers = options.length > 1;
  // The store tells no balance, so the source field and the "from" row of the sheet are left out.
  const isStore = isPaymentOptionInAppPurchase(payment);
  // The deposit dialog exists only for a token found among the wallet's coins. It offers BNB first
  // when BNB doesn't suffice: with 9 of 10 ZLV and no BNB for the fee, the player is asked for
  // BNB, and for ZLV once the fee is covered.
  const coin = coins.find(({ name }) => name === payment?.token);

  // While prices load and no option is there, a placeholder of the field's height keeps the
  // content below from jumping. The shortage error is held back during a purchase, because the
  // payment may already have left the balance: 10 ZLV paid out of 10 would otherwise read as not
  // enough. The sheet takes its fee row only for on-chain options, and `confirmedRows` replaces
  // the transaction and source rows but never the fee or the total.
  return (
    <View style={[styles.screen, containerStyle]}>
      <PullToRefresh
        onRefresh={checkout.refresh}
        refreshing={balanceReloading}
        textLoading={t('pullToRefresh.reloadBalance.text')}
        renderItem={() => (
          <View style={styles.content}>
            <BlockHeader title={title ?? t('checkout.title')} text={text ?? t('checkout.text')} />
            {isPricing && !payment && !isFree && <Placeholder height={SOURCE_HEIGHT} />}
            {payment && funds && !isFree && !isStore && (
              <PurchasingFromInput
                payment={payment}
                userBalance={rewards}
                isError={!funds.isEnough && !isPurchasing}
                isBNBEnough={funds.isBNBEnough}
                onPress={list.open}
                disabled={!hasOthers}
                withDropDown={hasOthers}
                onDepositPress={deposit.open}
              />
            )}
            {TransactionDetailsComponent && (
              <View style={[styles.details, transactionDetailsStyle]}>{TransactionDetailsComponent}</View>
            )}
          </View>
        )}
      />
      <Divider />
      <View style={styles.summary}>
        {checkout.hasRisen && (
          <AlertCard
            type="error"
            text={`${t('checkout.errors.priceRisen.title')}. ${t('checkout.errors.priceRisen.text')}`}
          />
        )}
        <CheckoutSummary
          payment={payment}
          priceText={priceText}
          isFree={isFree}
          estimatedTransactionFee={funds?.estimatedFee}
        />
      </View>
      <ButtonsBottom
        title={buttonText ?? t('checkout.confirm')}
        onPress={checkout.confirm}
        disabled={checkout.isConfirmDisabled}
        loading={isPricing}
        loadingText={t('detailedPet.health.healUpAmountChoose.loading')}
        containerStyle={styles.button}
        safe
      />

      {coins.length > 0 && (
        <ModalBottom
          isVisible={list.isVisible}
          onClose={list.close}
          titleText={t('checkout.purchasingFrom')}
          modalHeight={500}
        >
          <PurchasingFromCoins
            payments={options}
            selectedPayment={payment}
            userBalance={rewards}
            onSelect={chosen => {
              // Passes on the very object from `options`; the choice lasts until the offer
              // changes.
              checkout.choose(chosen);
              // The list only reports a selection, so closing it is up to this handler.
              list.close();
            }}
          />
        </ModalBottom>
      )}
      {coin && (
        <ModalDeposit
          isVisible={deposit.isVisible}
          setIsVisible={deposit.setIsVisible}
          coin={funds?.isBNBEnough ? coin.name : Coin.bnb}
        />
      )}
      {payment && (
        <ModalConfirmTransaction
          isVisible={confirmation.isVisible}
          close={confirmation.close}
          onConfirm={checkout.purchase}
          onCancel={checkout.cancel}
          modalHeight={confirmedRows ? 600 : 480}
          TransactionDetailsComponent={
            <TransactionSummary
              values={[
                ...(confirmedRows ?? [
                  { key: t('checkout.fields.transaction'), value: withConfirmation },
                  !isFree &&
                    !isStore && {
                      key: t('checkout.fields.from'),
                      value: t('checkout.wallet', { coin: payment.token }),
                    },
                ]),
                !isFree &&
                  Boolean(payment.tokenAddress) && {
                    key: t('checkout.fields.fee'),
                    value: feeWithCurrency(funds?.estimatedFee),
                    icon: renderFeeInfoIcon(),
                  },
                {
                  key: t('checkout.fields.totalSummary'),
                  value: isFree ? t('checkout.free') : getPrice(payment),
                },
              ]}
            />
          }
        />
      )}
      <ModalLoader isVisible={isPurchasing} text={t('checkout.loadingPurchasing')} />
      {checkout.renderBlockchainErrorsModal()}
    </View>
  );
}

/**
 * The button has no top padding of its own, as the summary's bottom padding already sets it apart.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    screen: { flex: 1 },
    content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
    details: stylesContainerWithBorderDefault(theme),
    button: { paddingTop: 0 },
    summary: { paddingHorizontal: scale(20), paddingVertical: verticalScale(16), gap: verticalScale(12) },
  });
