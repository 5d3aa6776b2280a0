import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { BiswapLogo } from '@/components/payment/ModalMainnet/BiswapLogo';
import { TransferPage } from '@/components/payment/TransferPage/TransferPage';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { feeWithCurrency, numberFormatter } from '@/utils/amounts';
import { TradeCoinInput } from './components/TradeCoinInput';
import { TradeRate } from './components/TradeRate';
import { TradeSetting } from './components/TradeSetting';
import { useSwap } from './useSwap';
import { useTradeForm } from './useTradeForm';

/** Exchanges coins of the wallet for one another. */
export function TradeMainScreen({ route }: ScreenProps<typeof ROUTES.WALLET_TRADE_MAIN>) {
  const { t } = useTexts();
  const { reloadExchanges } = useRates();
  const form = useTradeForm(route.params?.balance?.name);
  const { order, sheet, isReviewing, isSwapping, review, swap, renderBlockchainErrorsModal } = useSwap(form);
  const settings = useVisibleHook();
  const { renderFeeInfoIcon } = useFeeInfo(sheet.close, sheet.open);
  const { pair, fee, isAsking } = form;
  const feeRow = { key: t('checkout.fields.fee'), value: feeWithCurrency(fee) };

  return (
    <TransferPage
      title={t('wallet.trade')}
      onPressSettings={settings.open}
      onRefresh={reloadExchanges}
      note={
        <>
          {pair && <TradeRate pair={pair} />}
          <BiswapLogo />
        </>
      }
      summary={[
        { ...feeRow, icon: renderFeeInfoIcon(true) },
        {
          key: t('checkout.fields.totalSummary'),
          value: `${numberFormatter(form.amounts.from.text)} ${pair?.from ?? ''}`,
        },
      ]}
      button={t('trade.trade')}
      loadingText={isAsking || isReviewing ? t('trade.calculatingTrade') : undefined}
      disabled={!form.isReady || isSwapping}
      onPress={review}
      dialogs={
        <>
          <ModalBottom
            isVisible={settings.isVisible}
            onClose={settings.close}
            titleText={t('trade.settings')}
            modalHeight={470}
            withToasts={false}
          >
            <TradeSetting handleClose={settings.close} />
          </ModalBottom>
          <ModalConfirmTransaction
            isVisible={sheet.isVisible}
            close={sheet.close}
            onConfirm={swap}
            modalHeight={550}
            TransactionDetailsComponent={
              order && (
                <TransactionSummary
                  values={[
                    { key: t('checkout.fields.transaction'), value: t('trade.confirmTrade') },
                    { key: t('trade.checkout.estimate'), value: order.paid },
                    { key: t('trade.checkout.to'), value: order.received },
                    { key: t('trade.settingTitle'), value: `${order.slippage}%` },
                    { ...feeRow, icon: renderFeeInfoIcon() },
                    { key: t('checkout.fields.totalSummary'), value: order.paid },
                  ]}
                />
              )
            }
          />
          <ModalLoader isVisible={isSwapping} text={t('trade.processingTrade')} />
          {renderBlockchainErrorsModal()}
        </>
      }
    >
      <TradeCoinInput side="from" form={form} />
      <View style={styles.exchange}>
        <Button
          type="outline"
          size="md"
          iconName="trade"
          aria-label={pair && `${pair.to} → ${pair.from}`}
          disabled={!pair || isAsking}
          onPress={form.exchange}
        />
      </View>
      <TradeCoinInput side="to" form={form} />
    </TransferPage>
  );
}

const styles = StyleSheet.create({ exchange: { alignItems: 'center' } });
