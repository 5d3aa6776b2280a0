import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';

export const NAVIGATION_WALLET = { MAIN: 'MAIN', NFT: 'NFT', REWARDS: 'REWARDS', GAMING: 'GAMING' } as const;
export type WalletTab = keyof typeof NAVIGATION_WALLET;

/** The only way between the wallet's tabs. */
export function NavigationWallet({ currentNavigation }: { currentNavigation: WalletTab }) {
  const { t } = useTexts();
  const { navigateToCoinsWallet, navigateToNFTSWallet, navigateToRewards, navigateToGamingWallet } = useNavigation();
  const ways: Record<WalletTab, () => void> = {
    MAIN: navigateToCoinsWallet,
    NFT: navigateToNFTSWallet,
    REWARDS: navigateToRewards,
    GAMING: navigateToGamingWallet,
  };
  return (
    <NavigationSwitcher
      items={Object.values(NAVIGATION_WALLET).map(id => ({ id, title: t(`navigationBar.wallet.${id}`) }))}
      current={currentNavigation}
      onSelect={id => ways[id]()}
      isWide
      containerStyle={{ marginHorizontal: scale(20), marginVertical: verticalScale(16) }}
    />
  );
}
