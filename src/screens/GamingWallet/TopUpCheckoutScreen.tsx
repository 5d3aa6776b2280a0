import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { CheckoutScreen } from '@/components/payment/Checkout/CheckoutScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { useOperations } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { valueToWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

/** Moves coins of the wallet into the gaming balance. */
export function TopUpCheckoutScreen({ route }: ScreenProps<typeof ROUTES.TOP_UP_CHECKOUT>) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { pop, replaceBoth } = useNavigation();
  const { config } = useConfig();
  const { depositZLVonVZLV } = useOperations();
  const { reload } = useHeldBalance();
  const { amount, isForGame } = route.params;
  const [paid, received] = [`${amount} ${Coin.zlv}`, `${amount} ${Coin.vzlv}`];
  const title = t('wallet.gaming.gamingWalletButtons.topUp');

  async function topUp() {
    const transactionResult = await depositZLVonVZLV(amount, `${title}: ${received}`).finally(() => void reload());
    replaceBoth(ROUTES.TOP_UP_SUCCESS, { amount, transactionResult, isForGame });
  }

  return (
    <Page>
      <NavigationBar filled={false} backIcon="leftArrow" />
      <CheckoutScreen
        payments={
          config
            ? [{ token: Coin.zlv, tokenAddress: config.zlvTokenContractAddress, amountWei: valueToWei(amount) }]
            : []
        }
        onPurchase={topUp}
        buttonText={title}
        priceText={t('checkout.fields.totalSummary')}
        withConfirmation={title}
        confirmedRows={[
          { key: t('checkout.fields.from'), value: t('checkout.fields.mainWallet') },
          { key: t('checkout.fields.to'), value: t('checkout.fields.gamingWallet') },
          { key: t('checkout.fields.amount'), value: received },
        ]}
        TransactionDetailsComponent={
          <View style={styles.row}>
            <CoinIcon slug={Coin.vzlv} size={64} />
            <View style={styles.amount}>
              <Text style={styles.label}>{t('checkout.fields.amount')}</Text>
              <Text numberOfLines={1} ellipsizeMode="middle" style={styles.value}>
                {received}
              </Text>
            </View>
            <View style={styles.end}>
              <Text numberOfLines={1} style={styles.value}>
                {paid}
              </Text>
              <Button type="outline" size="sm" iconName="pencil" onPress={() => pop()} />
            </View>
          </View>
        }
      />
    </Page>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    // A long amount sends the price to the next line.
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scale(12) },
    amount: { flexGrow: 1, gap: verticalScale(2) },
    end: { flexDirection: 'row', alignItems: 'center', gap: scale(12), marginLeft: 'auto' },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary },
    value: { ...font({ size: 15, height: 22, weight: '700' }), flexShrink: 1, color: text.primary },
  });
};
