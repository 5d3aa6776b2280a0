/*
 * Shows the pets held as tokens, with their transfers below, and starts deposits and withdrawals.
 * The balance leads: its contract address and token list feed the transfer history, and a change
 * in the tokens reloads the pets. The pets in turn decide the layout, a history list when there
 * are some and the bare header when there are none. A withdrawal runs from the pet picker through
 * a check for play in progress to the withdraw screen.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Divider } from '@/components/controls/Divider/Divider';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationWallet } from '@/components/frame/NavigationWallet/NavigationWallet';
import { Page } from '@/components/frame/Page/Page';
import { SafeAreaTabContent } from '@/components/frame/SafeAreaTabContent/SafeAreaTabContent';
import { List } from '@/components/lists/List/List';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { ModalDeposit } from '@/components/payment/ModalDeposit/ModalDeposit';
import { WalletAddress } from '@/components/payment/WalletAddress/WalletAddress';
import { ModalPetIsPlaying } from '@/components/pets/ModalPetIsPlaying/ModalPetIsPlaying';
import { SpaceIdCard } from '@/components/players/Banners/SpaceIdCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useBalances, useKeys } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { ModalPetToSend } from './components/ModalPetToSend';
import { ModalSpaceId } from './components/ModalSpaceId';
import { NoTransfers } from './components/NoTransfers';
import { PetTransferRow } from './components/PetTransferRow';
import { WalletButtons } from './components/WalletButtons';
import { WalletNFTCollection } from './components/WalletNFTCollection';
import { useMintedPets } from './useMintedPets';
import { useTokenTransactions } from './useTokenTransactions';

/** The player's pets as tokens of the wallet. */
export function NFTSMainScreen() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigateToWalletSettings, navigateToNFTSWalletWithdraw } = useNavigation();
  const { walletData } = useKeys();
  const { walletBalance, isBalanceFailed, reloadBalance } = useBalances();
  const { isPetPlaying } = usePlay();
  const minted = useMintedPets();
  // Pets still loading and no pets at all both end up as an empty array here, so code that must
  // tell them apart, such as the count in the header, looks at minted.items instead.
  const pets = minted.items ?? [];
  const held = walletBalance?.nft;
  // Joined into one string so that it compares by value: tokens 3 and 7 give "3 7" after every
  // balance reload, and the effect below stays quiet although the array is a new one. It is
  // undefined until a balance is there.
  const tokens = held?.tokens.join(' ');
  // Without a balance both arguments are undefined. If that balance has failed, the history is
  // shown as failed and its reload fetches the balance, since retrying the transfers alone would
  // still lack the contract and the tokens. A balance that is already held keeps the transfers in
  // use even if a later load fails.
  const transfers = useTokenTransactions(held?.contractAddress, tokens);
  // Only the balance tells whose they are.
  const history = held || !isBalanceFailed ? transfers : { ...transfers, isFailed: true, reload: reloadBalance };
  const deposit = useVisibleHook();
  const choice = useVisibleHook();
  const spaceId = useVisibleHook();
  /** Awaits the player's word that it may leave in the middle of a day of play. */
  const [playingPet, setPlayingPet] = useState<Pet>();

  // An effect event sees the latest minted without being a dependency. Listed as one, minted could
  // set off the effect again by its own reload.
  const reloadPets = useEffectEvent(() => void minted.reload());
  // Runs when the first balance arrives and whenever the set or order of tokens changes, so a pet
  // that came or went shows up in the list. An unknown balance is skipped.
  useEffect(() => {
    if (tokens !== undefined) reloadPets();
  }, [tokens]);

  // The picker closes first, so that it doesn't stay open under the next modal or screen. A pet at
  // play is put into state, which mounts the warning, and the warning's own button then leads to
  // the withdraw screen; another pet goes there at once.
  const take = (pet: Pet) => {
    choice.close();
    if (isPetPlaying(pet)) setPlayingPet(pet);
    else navigateToNFTSWalletWithdraw(pet);
  };

  // One element serves both layouts: as the list's header, or as the whole content when there are
  // no pets. While the pets load, the count is a single space, which holds the line's height so
  // nothing jumps when the number comes.
  const header = (
    <View style={styles.header}>
      <View style={styles.total}>
        <Text style={styles.label}>{t('wallet.total')}</Text>
        <Text style={styles.count}>{minted.items ? t('wallet.nft.NFTs', { balance: pets.length }) : ' '}</Text>
      </View>
      {walletData && <WalletAddress shouldUseUsername address={walletData.wallet.address} onInfoIcon={spaceId.open} />}
      <WalletButtons onDepositPress={deposit.open} onWithdrawPress={choice.open} disableWithdraw={pets.length === 0} />
      <SpaceIdCard containerStyle={styles.card} />
      <Divider />
      <WalletNFTCollection source={minted} />
      <Divider />
      {pets.length > 0 && (
        <Text role="heading" style={styles.title}>
          {t('wallet.nft.transactionHistory')}
        </Text>
      )}
    </View>
  );
  // Both layouts share this text and this refresh of the pets. PullToRefresh is also told
  // explicitly whether the pets are refreshing, as it gets no source.
  const pull = {
    textLoading: t('pullToRefresh.reloadBalance.text'),
    onRefresh: () => void minted.refresh(),
  };

  // With no pets, or none loaded yet, the transfers are not drawn at all, just the header in a
  // pull-to-refresh. NoTransfers therefore means that there are pets but no transfers to show.
  return (
    <Page>
      <SafeAreaTabContent>
        <NavigationBar
          backIcon
          title={t('wallet.screenTitle')}
          settingsIcon
          onPressSettings={navigateToWalletSettings}
        />
        <NavigationWallet currentNavigation="NFT" />
        {pets.length > 0 ? (
          <List
            {...pull}
            source={history}
            HeaderComponent={header}
            renderItem={({ item }) => <PetTransferRow item={item} pets={pets} />}
            EmptyComponent={
              <NoTransfers
                title={t('wallet.nft.noTransactionYet')}
                text={t('wallet.nft.noTransactionYetInfo')}
                onDepositPress={deposit.open}
              />
            }
          />
        ) : (
          <PullToRefresh {...pull} refreshing={minted.isRefreshing} renderItem={() => header} />
        )}
      </SafeAreaTabContent>
      <ModalDeposit
        isVisible={deposit.isVisible}
        setIsVisible={deposit.setIsVisible}
        titleText={t('wallet.nft.deposit')}
      />
      <ModalPetToSend isVisible={choice.isVisible} onClose={choice.close} pets={pets} onSelect={take} />
      {playingPet && (
        <ModalPetIsPlaying
          isVisible
          pet={playingPet}
          onClose={() => setPlayingPet(undefined)}
          onPress={() => navigateToNFTSWalletWithdraw(playingPet)}
        />
      )}
      <ModalSpaceId isVisible={spaceId.isVisible} onClose={spaceId.close} />
    </Page>
  );
}

/**
 * Called through useThemedStyles with a theme's name. Just the text colours depend on it; the
 * sizes are the same in all themes.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    header: { gap: verticalScale(20), paddingTop: verticalScale(16) },
    total: { alignItems: 'center' },
    label: { ...font({ size: 14, height: 20 }), color: text.secondary },
    count: { ...font({ size: 28, height: 36, weight: '700' }), color: text.primary },
    card: { marginHorizontal: scale(20) },
    title: { ...font({ size: 18, height: 24, weight: '700' }), paddingHorizontal: scale(20), color: text.primary },
  });
};
