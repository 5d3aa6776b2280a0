/*
 * Draws one half of the swap form: an amount field, a button that opens the coin list, and the
 * list itself. It is controlled by `form`: amounts and balances are read from there by `side`, and
 * typing, focus and the choice of a coin go back through `type`, `clear` and `choose`. The one
 * state it keeps is whether the list is open.
 */
import { StyleSheet, View } from 'react-native';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalCoinSelect } from '@/components/payment/ModalCoinSelect/ModalCoinSelect';
import { DepositOffer } from '@/components/payment/ModalDeposit/DepositOffer';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { scale } from '@/theme/scaling';
import { numberFormatter } from '@/utils/amounts';
import { getMaxValue } from '@/utils/coins';
import type { Side } from '../swap';
import type { useTradeForm } from '../useTradeForm';

/** One side of a swap: a coin, and how much of it. */
export function TradeCoinInput({ side, form }: { side: Side; form: ReturnType<typeof useTradeForm> }) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  const list = useVisibleHook();
  const { amounts, balances, coins, estimate, fee } = form;
  const [amount, balance] = [amounts[side], balances[side]];
  // Undefined while no balance is found for this side; the worth and the coin button are then left
  // out, and the field is disabled.
  const coin = balance?.name;
  // Limits concern the coin that leaves the wallet, so the receiving side shows no available
  // amount, no maximum and no offer to deposit.
  const isPaid = side === 'from';
  return (
    <>
      <AmountField
        amount={amount}
        label={t(`trade.${side}`) + (estimate === side ? t('trade.estimate') : '')}
        placeholder={t('trade.enterAmount')}
        available={
          isPaid && balance
            ? {
                label: `${t('trade.available')}:`,
                value: `${numberFormatter(balance.presentationValueLong)} ${coin}`,
              }
            : undefined
        }
        max={isPaid && balance ? getMaxValue(balance, fee) : undefined}
        isMaxDisabled={!fee}
        disabled={!balance}
        worth={coin && `≈ ${priceInUsd(coin, numberFormatter(amount.text))} $`}
        end={
          coin && (
            <Button type="outline" size="sm" aria-label={`${t('trade.selectToken')}: ${coin}`} onPress={list.open}>
              <View style={styles.coin}>
                <CoinIcon slug={coin} size={20} />
                <TypoText>{coin}</TypoText>
                <Icon name="arrowDropDownSelect" size={16} />
              </View>
            </Button>
          )
        }
        onFocus={() => form.clear(side)}
        onChange={text => form.type(side, text)}
      />
      {isPaid && <DepositOffer coin={form.missingCoin} />}
      <ModalCoinSelect
        isVisible={list.isVisible}
        setIsVisible={list.setIsVisible}
        titleText={t('trade.selectToken')}
        modalHeight={500}
        balances={coins}
        selectedCoin={balance}
        onPress={({ name }) => {
          // The list may offer the coin of the other side too, because `choose` makes the two
          // change places instead of pairing a coin with itself.
          form.choose(side, name);
          list.close();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ coin: { flexDirection: 'row', alignItems: 'center', gap: scale(4) } });
