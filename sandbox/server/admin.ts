import { recordsOf } from './records';
import { refusal } from './refusal';
import { type Context, findOwner, type Player, signedIn, type State } from './state';
import type { Api, Resolvers } from './types';

/** Lets only those go on who look after the game. */
export function keeper(context: Context) {
  const player = signedIn(context);
  if (player.role !== 'ADMIN' && player.role !== 'MODERATOR') throw refusal('FORBIDDEN');
  return player;
}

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
    { reason: 'OTHER', label: 'Other' },
  ],
  /** Ends the player's sessions. */
  banUserWithReason({ userBanInput }: { userBanInput: Api<'UserBanInput'> }, context) {
    keeper(context);
    const { sessions } = context.state;
    const player = findByWallet(context.state, userBanInput.walletAddress);
    for (const [token, id] of sessions) if (id === player.id) sessions.delete(token);
    return true;
  },
  assignUserRole({ assignRoleInput }: { assignRoleInput: Api<'UserAssignRoleInput'> }, context) {
    keeper(context);
    findByWallet(context.state, assignRoleInput.walletAddress).role = assignRoleInput.role;
    return true;
  },
  createWhitelistEntries({ assignInput }: { assignInput: Api<'WhitelistAssignInput'> }, context) {
    keeper(context);
    const { walletAddress, rankId, quantity } = assignInput;
    const whitelist = whitelistOf(findByWallet(context.state, walletAddress));
    whitelist[rankId] = (whitelist[rankId] ?? 0) + quantity;
    return true;
  },
  nftRoyaleRevokeBan({ filter }: { filter: Api<'NftRoyaleRevokeBanFilter'> }, context) {
    keeper(context);
    findByWallet(context.state, filter.userWalletAddress ?? '');
    return true;
  },
  broadcastPushNotifications: (_, context) => Boolean(keeper(context)),
} satisfies Resolvers<Context>;
