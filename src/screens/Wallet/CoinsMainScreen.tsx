/*
 * Shows the wallet as a whole: the balance, the address, the buttons to deposit, withdraw and
 * trade, and the coins. Deposit and withdraw share one coin picker: `chooseCoin` notes the action
 * and opens it, and `takeCoin` reads that action to open the deposit modal or go to the withdraw
 * screen. The balance is asked for anew on focus and on a pull. Until a wallet is there, the body
 * shows a loader, or an empty state after a failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationWallet } from '@/components/frame/NavigationWallet/NavigationWallet';
import { Page } from '@/components/frame/Page/Page';
import { SafeAreaTabContent } from '@/components/frame/SafeAreaTabContent/SafeAreaTabContent';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { ModalCoinSelect } from '@/components/payment/ModalCoinSelect/ModalCoinSelect';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { BannersCarousel } from '@/components/players/Banners/BannersCarousel';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useBalances, useKeys, useRates } from '@/providers/WalletProvider/WalletProvider';
import { scale, verticalScale } from '@/theme/scaling';
import type { CoinBalance } from '@/utils/coins';
import { ModalSpaceId } from './components/ModalSpaceId';
import { WalletBalances } from './components/WalletBalances';
import { WalletButtons } from './components/WalletButtons';
import { WalletCoinBalance } from './components/WalletCoinBalance';
import { useTradeButton } from './useTradeButton';

/** What the player's own wallet holds. */
export function CoinsMainScreen() {
  const { t } = useTexts();
  const { navigate, navigateToWalletSettings } = useNavigation();
  const { walletData } = useKeys();
  const { walletBalance, getCoinBalances, reloadBalance, balanceReloading, isBalanceFailed } = useBalances();
  const { reloadExchanges } = useRates();
  const { onTradePress, renderUnavailable } = useTradeButton();
  const coinSelect = useVisibleHook();
  const deposit = useVisibleHook();
  const spaceId = useVisibleHook();
  // Stays as it was when the picker closes, so it may be out of date in between; `chooseCoin` sets
  // it anew before each opening.
  const [action, setAction] = useState<'DEPOSIT' | 'WITHDRAW'>();
  // Undefined until a coin is taken for a deposit, so the modal has no coin to begin with.
  const [coinToDeposit, setCoinToDeposit] = useState<CoinBalance>();
  // The page's height as measured by `onLayout`, and 0 before that. The empty state gets it as a
  // number.
  const [height, setHeight] = useState(0);

  // A withdrawal or a swap on another screen may have changed the balance, so it is loaded again
  // on return.
  useOnFocus(() => void reloadBalance(true));

  // The action has to be stored here, because the picker later calls `takeCoin` with nothing but
  // the coin.
  const chooseCoin = (next: typeof action) => {
    setAction(next);
    coinSelect.open();
  };
  const takeCoin = (coin: CoinBalance) => {
    // The picker stays open for a deposit, because the deposit modal is its child. That modal is
    // handed `closeFirstModal`, with which it can shut the picker itself.
    if (action === 'DEPOSIT') {
      setCoinToDeposit(coin);
      deposit.open();
    } else {
      // A withdrawal leaves for another screen. The picker's visibility is state of this one and
      // would still say open on return if it weren't closed here.
      coinSelect.close();
      navigate(ROUTES.WALLET_COINS_WITHDRAW, { balance: coin });
    }
  };

  // The wallet is tested before the failure, so a failed reload doesn't replace a balance that is
  // still held; the empty state appears just when there is nothing to show. All three outcomes are
  // drawn inside `PullToRefresh`, which lets the player pull to try again after a failure.
  const renderWallet = () =>
    walletBalance && walletData ? (
      <View style={styles.content}>
        <WalletCoinBalance balance={getCoinBalances()} />
        <WalletAddress shouldUseUsername address={walletData.wallet.address} onInfoIcon={spaceId.open} />
        <WalletButtons
          onDepositPress={() => chooseCoin('DEPOSIT')}
          onWithdrawPress={() => chooseCoin('WITHDRAW')}
          onTradePress={onTradePress}
        />
        <BannersCarousel />
        <Divider customStyles={styles.line} />
        <WalletBalances onCoinPress={balance => navigate(ROUTES.WALLET_COINS_BALANCE, { balance })} />
      </View>
    ) : isBalanceFailed ? (
      <EmptyList
        viewHeight={height}
        withAnimation="cry"
        emptyTitle={t('wallet.emptyTitle')}
        emptyText={t('wallet.emptyText')}
      />
    ) : (
      <LoadingComponent text={t('wallet.loading')} />
    );

  return (
    <Page onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <SafeAreaTabContent>
        <NavigationBar
          backIcon
          title={t('wallet.screenTitle')}
          settingsIcon
          onPressSettings={navigateToWalletSettings}
        />
        <NavigationWallet currentNavigation="MAIN" />
        <PullToRefresh
          renderItem={renderWallet}
          refreshing={balanceReloading}
          textLoading={t('pullToRefresh.reloadBalance.text')}
          onRefresh={() => {
            // A pull reloads the rates too, which focus doesn't. The calls run side by side, and
            // the `refreshing` state follows the balance alone.
            void reloadBalance(false);
            void reloadExchanges();
          }}
        />
      </SafeAreaTabContent>
      <ModalCoinSelect isVisible={coinSelect.isVisible} setIsVisible={coinSelect.setIsVisible} onPress={takeCoin}>
        <ModalDeposit
          secondModal
          isVisible={deposit.isVisible}
          setIsVisible={deposit.setIsVisible}
          closeFirstModal={coinSelect.setIsVisible}
          coin={coinToDeposit?.name}
        />
      </ModalCoinSelect>
      <ModalSpaceId isVisible={spaceId.isVisible} onClose={spaceId.close} />
      {renderUnavailable()}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingVertical: verticalScale(16) },
  line: { marginHorizontal: scale(20) },
});
