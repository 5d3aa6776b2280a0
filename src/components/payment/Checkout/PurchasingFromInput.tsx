/*
 * Shows the wallet or balance that a purchase is paid from, what is available there, and why it
 * may not suffice. It judges nothing itself: the caller passes in the verdict, and `explain` only
 * turns it into a text. A press on the source opens the other options, while the deposit button
 * has a handler of its own.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { VirtualBalance } from '@/api/types';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { DepositButton } from '@/components/payment/ModalDeposit/DepositButton';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { getPaymentTokenName, isPaymentOptionInAppPurchase, type PaymentOption } from '@/utils/prices';
import { getAvailable } from './funds';

type Props = {
  payment: PaymentOption;
  /** The rewards that the server holds; needed only where they can pay. */
  userBalance?: VirtualBalance;
  /**
   * Set by the caller for any shortage, of the price or of the fee; it turns on the red border and
   * the message.
   */
  isError?: boolean;
  isBNBEnough?: boolean;
  /** Opens the other options. */
  onPress?: () => void;
  onDepositPress?: () => void;
  /**
   * Also means that there are other options, which selects the "Multi" texts.
   */
  withDropDown?: boolean;
  disabled?: boolean;
};

/**
 * Called only for an error, so the cases needn't cover a sufficient balance.
 */
function explain(payment: PaymentOption, isBNBEnough: boolean, hasOthers: boolean): TextKey {
  // Held balances come first because they pay no fee on chain: missing BNB must not be named as
  // the reason.
  if (!payment.tokenAddress)
    return hasOthers ? 'checkout.errors.notEnoughBalanceFundsMulti' : 'checkout.errors.notEnoughBalanceFunds';
  // BNB goes before the coin: with 9 of 10 ZLV and no BNB, the player reads about BNB first. It
  // also covers BNB as the price, where 0.5 doesn't pay 0.5 plus a fee of 0.0003.
  if (!isBNBEnough) return 'checkout.errors.bnbNotEnough';
  return hasOthers ? 'checkout.errors.notEnoughCoinFundsMulti' : 'checkout.errors.notEnoughCoinFunds';
}

/** The room that it takes where all is well. */
export const SOURCE_HEIGHT = 44 + verticalScale(36);

/** What a purchase is paid from, and whether that is enough. */
export function PurchasingFromInput({
  payment,
  userBalance,
  isError = false,
  isBNBEnough = true,
  onPress,
  onDepositPress,
  withDropDown = false,
  disabled = false,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { getCoinBalances } = useBalances();
  const { token, tokenAddress } = payment;
  const isStore = isPaymentOptionInAppPurchase(payment);
  // The deposit button needs a token address, since a deposit to the wallet doesn't raise a held
  // balance.
  return (
    <View style={styles.field}>
      <View style={styles.header}>
        <Text style={styles.label}>{t('checkout.purchasingFrom')}</Text>
        {!isStore && (
          <Text style={styles.label}>
            {t('checkout.available')}:{' '}
            <Text style={styles.balance}>
              {getAvailable(payment, { coins: getCoinBalances(), rewards: userBalance })} {token}
            </Text>
          </Text>
        )}
      </View>
      <Touchable disabled={disabled} onPress={onPress} style={[styles.source, isError && styles.wrong]}>
        <CoinIcon slug={token} size={20} />
        <Text style={styles.name}>
          {isStore ? getPaymentTokenName(token, t) : t('checkout.wallet', { coin: token })}
        </Text>
        {withDropDown && <Icon name="arrowDropDown" color="secondary" />}
      </Touchable>
      {isError && <Text style={styles.error}>{t(explain(payment, isBNBEnough, withDropDown))}</Text>}
      {Boolean(tokenAddress) && (isError || !isBNBEnough) && <DepositButton onPress={onDepositPress} />}
    </View>
  );
}

/**
 * `SOURCE_HEIGHT` repeats sums from these styles and has to change with them: label 20 + name 22 +
 * two borders of 1 make 44, and the gap of 8 with twice 14 of padding makes the scaled 36.
 */
const createStyles = (theme: ThemeName) => {
  const { text, border } = themePalettes[theme];
  const { backgroundDefault, borderColorDefault, shadowColorDefault } = themePalettes[theme].purchasingFrom;
  return StyleSheet.create({
    field: { gap: verticalScale(8) },
    header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: scale(8) },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary },
    balance: { ...font({ size: 14, height: 20, weight: '700' }), color: text.primary },
    source: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(14),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: borderColorDefault,
      backgroundColor: backgroundDefault,
      boxShadow: `0 4px 0 ${shadowColorDefault}`,
    },
    wrong: { borderColor: border.critical },
    name: { ...font({ size: 15, height: 22, weight: '600' }), flex: 1, color: text.primary },
    error: { ...font({ size: 13, height: 18 }), color: text.critical },
  });
};
