import { useState } from 'react';
import { GET_NFT_ROYAL_GAME_CONFIG } from '@/api/documents/duels';
import type { NftRoyaleGame } from '@/api/types';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { useRecord } from '@/providers/loaders/useRecord';
import { useBegun } from '@/providers/MysteryGamesProvider/begun';

export function useNftRoyalGameConfigurationsScreen() {
  const { navigate } = useNavigation();
  const { data, isLoading, reload } = useRecord(GET_NFT_ROYAL_GAME_CONFIG, {}, { fetchPolicy: 'cache-and-network' });
  const [, handleSaveNftRoyalGameConfiguration] = useBegun('nftRoyalGameConfiguration');
  const [mode, setMode] = useState<NftRoyaleGame['mode']>();
  const [complexity, setComplexity] = useState<NftRoyaleGame['complexity']>();
  const [livesCount, setLivesCount] = useState(0);
  const choice = mode && complexity && livesCount ? { mode, complexity, livesCount } : undefined;

  return {
    nftRoyaleGameConfig: data?.nftRoyaleGameConfig,
    isLoading,
    reload,
    gameMode: mode,
    onSelectGameMode: setMode,
    gameDifficulty: complexity,
    onSelectGameDifficulty: setComplexity,
    gameLivesCount: livesCount,
    onSelectGameLivesCount: setLivesCount,
    canGoNext: choice !== undefined,
    navigateToInput() {
      if (!choice) return;
      handleSaveNftRoyalGameConfiguration(choice);
      navigate(ROUTES.NFT_ROYAL_ENTER_COINS_AMOUNT);
    },
  };
}
