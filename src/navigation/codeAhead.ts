import { wait } from '@/utils/delays';
import { inTurn } from '@/utils/inTurn';
import { root } from './core';
import { type RouteName, ROUTES } from './routes';
import { fetchCode } from './screenGroup';

/** Where players go on from a screen of the root stack, likeliest first. */
const ways: { [Name in RouteName]?: RouteName[] } = {
  [ROUTES.MAIN]: [
    ROUTES.WALLET_ROOT,
    ROUTES.PLAY_TASKS,
    ROUTES.COLLECTION_DETAILED_PET,
    ROUTES.WALLET_GAMING_TAB,
    ROUTES.PROFILE_ROOT,
    ROUTES.MINT_ROOT,
    ROUTES.MARKETPLACE_OVERVIEW_GROUP,
    ROUTES.ACHIEVEMENTS,
    ROUTES.ENERGY_INFO_SCREEN,
  ],
  [ROUTES.PLAY_TASKS]: [
    ROUTES.MOVE_TO_EARN_WELCOME,
    ROUTES.PLAY_TO_EARN,
    ROUTES.SOCIALIZE_TO_EARN_WELCOME_SHARE,
    ROUTES.PLAY_TASK_SUCCESS,
  ],
  [ROUTES.WALLET_ROOT]: [
    ROUTES.WALLET_NFTS_MAIN,
    ROUTES.WALLET_REWARDS_TAB,
    ROUTES.WALLET_GAMING_TAB,
    ROUTES.WALLET_TRADE_MAIN,
    ROUTES.STAKING_WELCOME,
    ROUTES.WALLET_SETTINGS,
  ],
};

/** A screen counts as at rest once nothing has moved for so many ms. */
const REST = 1500;

/** Has the code there before the player presses: one screen after the other, whenever the open one is at rest. */
export function fetchAhead() {
  let turn = {};
  const start = async (rest: number) => {
    const mine = (turn = {});
    if (rest) await wait(rest);
    const open = root.getRootState()?.routes.at(-1)?.name as RouteName | undefined;
    for (const name of (open && ways[open]) ?? []) {
      await inTurn(async () => turn === mine && fetchCode(name)).catch(() => {}); // whoever goes there tries again
      if (turn !== mine) return;
    }
  };
  void start(0);
  const stop = root.addListener('state', () => void start(REST));
  return () => {
    turn = {};
    stop();
  };
}
