import { CREATE_NFT_ROYAL_GAME } from '@/api/documents/duels';
import { mutate } from '@/api/requests';
import { DuelCreatedScreen } from '@/components/games/Duel/DuelCreatedScreen';
import { DuelHistory } from '@/components/games/Duel/DuelHistory';
import { DuelExplainer, DuelWelcome } from '@/components/games/Duel/DuelIntroduction';
import { DuelLobby } from '@/components/games/Duel/DuelLobby';
import { DuelOfferScreen } from '@/components/games/Duel/DuelOfferScreen';
import { DuelResult } from '@/components/games/Duel/DuelResult';
import { DuelStakeScreen } from '@/components/games/Duel/DuelStakeScreen';
import { innerTabs } from '@/navigation/innerNavigators';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useBegun } from '@/providers/MysteryGamesProvider/begun';
import { NftRoyalGamesSettings } from './components/GameSettings';
import { nftRoyal as duel } from './duel';

export { NftRoyalGameConfigurationsScreen as NftRoyalGameConfigurations } from './NftRoyalGameConfigurationsScreen';
export { NftRoyalPlayGameScreen as NftRoyalPlayGame } from './NftRoyalPlayGameScreen';

export const WelcomeNftRoyalWork = () => <DuelWelcome duel={duel} />;
export const HowNftRoyalWork = () => <DuelExplainer duel={duel} />;

export const NftRoyalMain = innerTabs(ROUTES.NFT_ROYAL_MAIN);
export const NftRoyalActiveOrder = () => <DuelLobby duel={duel} />;
export const NftRoyalHistory = () => <DuelHistory duel={duel} />;

export const NftRoyalCreateGameWelcome = () => <DuelOfferScreen duel={duel} />;
export function NftRoyalEnterCoinsAmount() {
  const [choice] = useBegun('nftRoyalGameConfiguration');
  return (
    <DuelStakeScreen
      duel={duel}
      isAboveChoice
      create={
        choice &&
        (async (client, zlvAmountWei) => {
          const { mode: gameMode, complexity: gameComplexity, livesCount: gameLiveCount } = choice;
          const input = { gameComplexity, gameLiveCount, gameMode, zlvAmountWei };
          return (await mutate(client, CREATE_NFT_ROYAL_GAME, { input })).nftRoyaleGameCreate;
        })
      }
    />
  );
}
export function NftRoyalCreateGameSuccess({ route }: ScreenProps<typeof ROUTES.NFT_ROYAL_CREATE_GAME_SUCCESS>) {
  const [game] = useBegun('nftRoyalCurrentGame');
  return (
    <DuelCreatedScreen duel={duel} amountWei={route.params.amountWei}>
      {game && <NftRoyalGamesSettings {...game} />}
    </DuelCreatedScreen>
  );
}
export const NftRoyalGameHistory = ({ route }: ScreenProps<typeof ROUTES.NFT_ROYAL_GAME_HISTORY>) => (
  <DuelResult duel={duel} fromHistory={route.params?.fromHistory} />
);
