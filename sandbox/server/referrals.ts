import { randomUUID } from 'node:crypto';
import { createPlayer } from './account';
import { othersOf } from './others';
import { many, one, paged, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, now, type Player, signedIn, type State } from './state';
import type { Api, Resolvers } from './types';

const day = 86_400_000;

/** Whoever enters this code has another account on the same device. */
const codeOfThisDevice = 'MYSELF';

const referrals = recordsOf<Player, { referrer?: Player }>(() => ({}));

/** As others see a player. */
export const summary = (player: Player) => ({ ...player, walletAddress: player.walletAddress ?? '' });

/** Whom a player has invited, with those whom they invited in turn. */
function invited({ players }: State, player: Player) {
  const all = [...players.values()];
  const direct = all.filter(other => referrals(other).referrer === player);
  const indirect = all.filter(other => direct.includes(referrals(other).referrer!));
  return { direct, indirect };
}

const isActive = (state: State, { energy }: Player) => energy >= state.config.rewardEnergyThreshold;

function accept(player: Player, referrer: Player) {
  referrals(player).referrer = referrer;
  return Object.assign(player, { isReferred: true, referralUsageAvailable: false });
}

/** Players whom somebody has invited: every third by a friend, some without name, pet or accounts. */
export function seedReferrals(state: State, player: Player, count: number) {
  const at = new Date(now(state)).toISOString();
  const account = (username: string) => ({
    id: randomUUID(),
    username,
    isVerified: true,
    updatedAt: at,
    createdAt: at,
  });
  const friends: Player[] = [];
  for (const index of many(count, place => place)) {
    const { username, mainPet } = one(othersOf(state), index);
    const name = `${username}${index + 1}`;
    const friend = Object.assign(createPlayer(state, `${name}.${player.id}@example.com`), {
      username: index % 4 === 1 ? undefined : name,
      walletAddress: `0x${player.id.replaceAll('-', '')}${String(index).padStart(8, '0')}`,
      mainPet: index % 5 === 2 ? undefined : mainPet,
      energy: (index * 37) % 101,
      createdAt: new Date(now(state) - index * day).toISOString(),
      ...(index % 2 === 0 && { instagram: account(name), twitter: account(name) }),
      ...(index % 4 === 0 && { tiktok: account(name), facebook: account(name) }),
    });
    accept(friend, index % 3 === 2 ? one(friends, index) : player);
    if (index % 3 !== 2) friends.push(friend);
  }
  const active = invited(state, player).direct.filter(friend => isActive(state, friend)).length;
  player.boost = state.config.userBoosts?.findLast(({ minReferralsCount }) => minReferralsCount <= active)?.id;
}

export const referralProgramme = {
  markReferrer({ referralCode }: { referralCode: string }, context) {
    const player = signedIn(context);
    const code = referralCode.toUpperCase();
    if (code === codeOfThisDevice) throw refusal('FORBIDDEN');
    const referrer = [...context.state.players.values()].find(other => other.referralCode === code);
    if (!referrer || referrer === player || player.isReferred) throw refusal('BAD_USER_INPUT');
    return accept(player, referrer);
  },
  myReferrer(_, context) {
    const { referrer } = referrals(signedIn(context));
    return referrer && summary(referrer);
  },
  referralUsers({ referralsPaginationInput }: { referralsPaginationInput: Api<'ReferralsPaginationInput'> }, context) {
    const { direct, indirect } = invited(context.state, signedIn(context));
    const users = [...direct, ...indirect].map(
      user =>
        ({
          active: isActive(context.state, user),
          id: user.id,
          user: summary(user),
          type: direct.includes(user) ? 'Direct' : 'Indirect',
          createdAt: user.createdAt,
        }) satisfies Api<'ReferralUser'>,
    );
    const isByEnergy = referralsPaginationInput.order === 'UserEnergy';
    return paged(
      users.toSorted((a, b) => (isByEnergy ? b.user.energy - a.user.energy : b.createdAt.localeCompare(a.createdAt))),
      referralsPaginationInput,
    );
  },
  referralUserCounts(_, context) {
    const { direct, indirect } = invited(context.state, signedIn(context));
    return {
      directReferralsCount: direct.length,
      indirectReferralsCount: indirect.length,
      activeDirectReferralsCount: direct.filter(friend => isActive(context.state, friend)).length,
    };
  },
  referralTransactions: ({ paginationInput }: { paginationInput: Api<'PaginationInput'> }) =>
    paged([], paginationInput),
  referralTotalTurnover(_, context) {
    const { direct, indirect } = invited(context.state, signedIn(context));
    return { busdAmountWei: wei(50 * (direct.length + indirect.length)) };
  },
} satisfies Resolvers<Context>;
