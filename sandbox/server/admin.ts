import { banFromRoyal } from './games/nftRoyal';
import { recordsOf } from './records';
import { refusal } from './refusal';
import { type Context, findOwner, type Player, signedIn, type State } from './state';
import type { Api, Resolvers } from './types';

const only =
  (...roles: Player['role'][]) =>
  (context: Context) => {
    if (!roles.includes(signedIn(context).role)) throw refusal('FORBIDDEN');
  };

/** Let only those go on who look after the game, or after what players post. */
export const administrator = only('ADMIN');
export const moderator = only('ADMIN', 'MODERATOR');

/** Free mints that a player was granted, by the rank's slug. */
export const whitelistOf = recordsOf<Player, Record<string, number>>(() => ({}));

function findByWallet(state: State, walletAddress: string) {
  const player = findOwner(state, walletAddress);
  if (!player) throw refusal('NOT_FOUND');
  return player;
}

export const admin = {
  banReasons: () => [
    { reason: 'CHEATING', label: 'Cheating' },
    { reason: 'SEVERAL_ACCOUNTS', label: 'Several accounts' },
    { reason: 'Other', label: 'Other' },
  ],
  /** Ends the player's sessions. */
  banUserWithReason({ userBanInput }: { userBanInput: Api<'UserBanInput'> }, context) {
    administrator(context);
    const { sessions } = context.state;
    const player = findByWallet(context.state, userBanInput.walletAddress);
    for (const [token, id] of sessions) if (id === player.id) sessions.delete(token);
    return true;
  },
  assignUserRole({ assignRoleInput }: { assignRoleInput: Api<'UserAssignRoleInput'> }, context) {
    administrator(context);
    findByWallet(context.state, assignRoleInput.walletAddress).role = assignRoleInput.role;
    return true;
  },
  createWhitelistEntries({ assignInput }: { assignInput: Api<'WhitelistAssignInput'> }, context) {
    administrator(context);
    const { walletAddress, rankId, quantity } = assignInput;
    const whitelist = whitelistOf(findByWallet(context.state, walletAddress));
    whitelist[rankId] = (whitelist[rankId] ?? 0) + quantity;
    return true;
  },
  nftRoyaleRevokeBan({ filter }: { filter: Api<'NftRoyaleRevokeBanFilter'> }, context) {
    administrator(context);
    banFromRoyal(findByWallet(context.state, filter.userWalletAddress ?? ''), false);
    return true;
  },
  broadcastPushNotifications(_, context) {
    administrator(context);
    return true;
  },
} satisfies Resolvers<Context>;
