import { CREATE_MYSTERY_LIKE_GAME } from '@/api/documents/duels';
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
import { mysteryLikes as duel } from './duel';

export { MysteryLikesSelectRangeScreen as MysteryLikesSelectRange } from './MysteryLikesSelectRangeScreen';

export const WelcomeHowMysteryLikesWork = () => <DuelWelcome duel={duel} />;
export const HowMysteryLikesWork = () => <DuelExplainer duel={duel} />;

export const MysteryLikesMain = innerTabs(ROUTES.MYSTERY_LIKES_MAIN);
export const MysteryLikesActiveOrder = () => <DuelLobby duel={duel} />;
export const MysteryLikesHistory = () => <DuelHistory duel={duel} />;

export const MysteryLikesCreateGameWelcome = () => <DuelOfferScreen duel={duel} />;
export const MysteryLikesCreateGameInput = () => (
  <DuelStakeScreen
    duel={duel}
    create={async (client, zlvAmountWei) =>
      (await mutate(client, CREATE_MYSTERY_LIKE_GAME, { zlvAmountWei })).mysteryLikesCreateGame
    }
  />
);
export const MysteryLikesCreateGameSuccess = ({
  route,
}: ScreenProps<typeof ROUTES.MYSTERY_LIKES_CREATE_GAME_SUCCESS>) => (
  <DuelCreatedScreen duel={duel} amountWei={route.params.amountWei} />
);
export const MysteryLikesSelectRangeFinish = ({
  route,
}: ScreenProps<typeof ROUTES.MYSTERY_LIKES_SELECT_RANGE_FINISH>) => (
  <DuelResult duel={duel} fromHistory={route.params?.fromHistory} />
);
