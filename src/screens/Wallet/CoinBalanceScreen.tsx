/*
 * Shows a single coin: its balance, the buttons to deposit, withdraw and trade, and the list of
 * its transfers. The coin is named by the route, but its balance is looked up in `useBalances`, so
 * the figures follow a reload. That balance then feeds the history, the trade button, the withdraw
 * screen and the deposit modal. Without it, or without the wallet's data, a loader or a retry page
 * takes the place of the content.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Divider } from '@/components/controls/Divider/Divider';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { List } from '@/components/lists/List/List';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useBalances, useKeys, useRates } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { CoinTransferRow } from './components/CoinTransferRow';
import { NoTransfers } from './components/NoTransfers';
import { WalletButtons } from './components/WalletButtons';
import { WalletCoinBalance } from './components/WalletCoinBalance';
import { useTokenTransactions } from './useTokenTransactions';
import { useTradeButton } from './useTradeButton';

/** One coin of the wallet, and all that came and went. */
export function CoinBalanceScreen({ route }: ScreenProps<typeof ROUTES.WALLET_COINS_BALANCE>) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  // The bar's arrow goes to the coins wallet by name and not one step back, on the failed page
  // too.
  const { navigate, navigateToCoinsWallet } = useNavigation();
  const { walletData } = useKeys();
  const { getCoinBalances, reloadBalance, balanceReloading, isBalanceFailed } = useBalances();
  const { reloadExchanges } = useRates();
  // The balance in the params dates from the moment of navigation, so just its name is used. The
  // result is undefined while the balances hold no such coin.
  const balance = getCoinBalances().find(({ name }) => name === route.params.balance.name);
  // Called ahead of the early return below, because hooks must run in the same order on each
  // render; hence the optional chaining on a balance that may be missing.
  const history = useTokenTransactions(balance?.contractAddress, balance?.value);
  const { onTradePress, renderUnavailable } = useTradeButton(balance);
  // One modal serves both the header's button and the one in the empty history.
  const deposit = useVisibleHook();

  const reload = () => {
    // Neither promise is awaited, so the two run side by side. The list's `refreshing` follows
    // `balanceReloading` alone, so slow rates don't prolong it. The same function serves the pull
    // and the retry button.
    void reloadBalance(false);
    void reloadExchanges();
  };

  // The wallet's data is required as well, because the transfer rows below need its address. The
  // failure flag is read just in this branch, so a failed reload leaves a balance that is still
  // held on the screen.
  if (!balance || !walletData) {
    // With no failure reported, whatever is missing counts as still loading.
    if (!isBalanceFailed) return <LoadingComponent fullPage />;
    return (
      <Page>
        <NavigationBar backIcon="leftArrow" onBack={navigateToCoinsWallet} title={route.params.balance.name} />
        <LoadFailed fullPage onRetry={reload} />
      </Page>
    );
  }
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" onBack={navigateToCoinsWallet}>
        <View style={styles.coin}>
          <CoinIcon slug={balance.name} size={32} />
          <Text role="heading" style={styles.title}>
            {balance.name}
          </Text>
        </View>
      </NavigationBar>
      <List
        source={history}
        refreshing={balanceReloading}
        textLoading={t('pullToRefresh.reloadBalance.text')}
        onRefresh={reload}
        HeaderComponent={
          <View style={styles.header}>
            <WalletCoinBalance balance={balance} />
            <WalletButtons
              coin={balance.name}
              onDepositPress={deposit.open}
              onWithdrawPress={() => navigate(ROUTES.WALLET_COINS_WITHDRAW, { balance })}
              onTradePress={onTradePress}
            />
            <Divider />
            <Text role="heading" style={[styles.title, styles.history]}>
              {t('wallet.transactionHistory')}
            </Text>
          </View>
        }
        renderItem={({ item }) => (
          <CoinTransferRow item={item} address={walletData.wallet.address} coinName={balance.name} />
        )}
        EmptyComponent={
          <NoTransfers
            title={t('wallet.noTransactionYet')}
            text={t('wallet.noTransactionYetInfo')}
            onDepositPress={deposit.open}
          />
        }
      />
      <ModalDeposit isVisible={deposit.isVisible} setIsVisible={deposit.setIsVisible} coin={balance.name} />
      {renderUnavailable()}
    </Page>
  );
}

/**
 * A function of the theme, because the title's colour comes from its palette. The coin's name and
 * the history heading share `title`, and the heading adds its own side padding.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    coin: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    title: { ...font({ size: 18, height: 24, weight: '700' }), color: themePalettes[theme].text.primary },
    header: { gap: verticalScale(24), paddingTop: verticalScale(20) },
    history: { paddingHorizontal: scale(20) },
  });
