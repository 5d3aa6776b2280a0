/*
 * Lists the payment options as one radio group in three parts: the store, on-chain coins, and
 * balances held by the server. The parts are told apart by the token address and the store check,
 * and one renderer draws them all. Nothing is stored here; a press hands the option to `onSelect`,
 * and the caller passes the selection back in.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { VirtualBalance } from '@/api/types';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { getPaymentTokenName, isPaymentOptionInAppPurchase, type PaymentOption } from '@/utils/prices';
import { getAvailable } from './funds';

type Props = {
  /** With store purchases only where there is a store. */
  payments: PaymentOption[];
  /**
   * Has to be the same object as in `payments`; an equal copy would leave all cards unselected.
   */
  selectedPayment?: PaymentOption;
  userBalance?: VirtualBalance;
  onSelect: (payment: PaymentOption) => void;
};

/** All ways to pay: the phone's store, the player's own coins, and what the server holds for them. */
export function PurchasingFromCoins({ payments, selectedPayment, userBalance, onSelect }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { getCoinBalances } = useBalances();
  const sources = { coins: getCoinBalances(), rewards: userBalance };
  // Only the first store option is offered, even if there are several.
  const inStore = payments.find(isPaymentOptionInAppPurchase);
  const onChain = payments.filter(({ tokenAddress }) => tokenAddress);
  // What neither of the other two groups takes, so an on-chain option can't appear twice.
  const held = payments.filter(payment => !payment.tokenAddress && !isPaymentOptionInAppPurchase(payment));

  // The position in `payments` serves as the key, because two options may share a token at
  // different prices.
  const renderOption = (payment: PaymentOption) => (
    <SelectableCard
      key={payments.indexOf(payment)}
      isSelected={payment === selectedPayment}
      onPress={() => onSelect(payment)}
      style={styles.row}
    >
      <CoinIcon slug={payment.token} size={32} />
      <Text style={styles.name}>{getPaymentTokenName(payment.token, t)}</Text>
      <Text style={styles.balance}>{getAvailable(payment, sources)}</Text>
    </SelectableCard>
  );
  return (
    <View role="radiogroup" style={styles.list}>
      {inStore && renderOption(inStore)}
      <Text style={styles.label}>{t('checkout.purchasingFromCoins.coins')}</Text>
      {onChain.map(renderOption)}
      {held.length > 0 && <Text style={styles.label}>{t('checkout.purchasingFromCoins.virtual')}</Text>}
      {held.map(renderOption)}
    </View>
  );
}

/**
 * The name takes up the free width, which pushes the balance to the right edge.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    list: { gap: verticalScale(12) },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    name: { ...font({ size: 15, height: 22, weight: '600' }), flex: 1, color: text.primary },
    balance: { ...font({ size: 15, height: 22, weight: '700' }), color: text.primary },
  });
};
