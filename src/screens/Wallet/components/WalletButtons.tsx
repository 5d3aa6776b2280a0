/*
 * Draws the wallet's actions as a row of cards, with a hint below on how to get the coin. It keeps
 * no state: presses go out through the caller's handlers, except that the BNB hint pushes a route
 * itself. The coin only picks the hint, so another coin, or none, leaves just the row.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonCard } from '@/components/controls/ButtonCard/ButtonCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { HowToPurchaseZLV } from './HowToPurchaseZLV';

type Props = {
  /** Two of the coins have an explanation of how to get them. */
  coin?: Coin;
  onDepositPress: () => void;
  onWithdrawPress: () => void;
  /** Brings the button to swap. */
  onTradePress?: () => void;
  /**
   * Goes to the withdraw card alone; left out, it counts as false, so withdrawing is open by
   * default.
   */
  disableWithdraw?: boolean;
};

/** What can be done with the wallet. */
export function WalletButtons({ coin, onDepositPress, onWithdrawPress, onTradePress, disableWithdraw = false }: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  // Without onTradePress, the condition yields undefined, which React draws as nothing, and the
  // row has two cards.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <ButtonCard debouncedPress iconName="deposit" title={t('wallet.deposit')} onPress={onDepositPress} />
        <ButtonCard
          debouncedPress
          iconName="withdraw"
          title={t('wallet.withdraw')}
          disabled={disableWithdraw}
          onPress={onWithdrawPress}
        />
        {onTradePress && (
          <ButtonCard debouncedPress iconName="trade" title={t('wallet.trade')} onPress={onTradePress} />
        )}
      </View>
      {coin === Coin.bnb && (
        <Button
          type="text"
          size="md"
          title={t('wallet.howToPurchaseBNB')}
          iconName="question"
          iconDirection="right"
          onPress={() => push(ROUTES.HOW_TO_PURCHASE_BNB)}
          containerStyle={styles.link}
        />
      )}
      {coin === Coin.zlv && <HowToPurchaseZLV />}
    </View>
  );
}

/**
 * The block centres its children, so the row has to stretch itself to get the full width for its
 * cards.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: verticalScale(12), paddingHorizontal: scale(20) },
  link: { alignSelf: 'center' },
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: scale(12) },
});
