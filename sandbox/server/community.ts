import { othersOf, portrait } from './others';
import { many, one, paged, record, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, type Player, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';

const referrals = recordsOf<Player, { referrer?: Player }>(() => ({}));

const summary = ({ username, walletAddress, mainPet, energy, instagram, tiktok, twitter, facebook }: Player) => ({
  username,
  walletAddress: walletAddress ?? '',
  mainPet,
  energy,
  instagram,
  tiktok,
  twitter,
  facebook,
});

/** Whom a player has invited, with those whom they invited in turn. */
function invited({ players }: State, player: Player) {
  const all = [...players.values()];
  const direct = all.filter(other => referrals(other).referrer === player);
  const indirect = all.filter(other => direct.includes(referrals(other).referrer!));
  return { direct, indirect };
}

const charitiesOf = recordsOf((state: State) =>
  ['Paws of Hope', 'Second Home', 'Wild Hearts'].map((name, index): Api<'Charity'> => ({
    ...record(timestamp(state)),
    name,
    logoUrl: portrait(state, index),
    totalDonationsZlvpWei: wei(25_000 * (index + 1)),
    description: `${name} finds a home for animals that have none, and looks after those that need a doctor.`,
    country: 'Portugal',
    city: one(['Lisbon', 'Porto', 'Faro'], index),
    website: 'https://charity.example',
    email: 'hello@charity.example',
    ethAddress: `0x${'c'.repeat(40)}`,
  })),
);

function donations(state: State): Api<'DonationRecord'>[] {
  const at = timestamp(state);
  return many(25, index => ({
    id: `donation-${index}`,
    zlvpAmountWei: wei(120 - index * 4),
    updatedAt: at,
    createdAt: at,
    user: index % 6 === 5 ? undefined : one(othersOf(state), index),
    txExplorerUrl: `${state.config.blockExplorerURL}/tx/0x${index}`,
  }));
}

const achievementsOf = (state: State) =>
  (
    [
      'FruitSlasher',
      'MoneyBag',
      'LoyalFighter',
      'Ghostrider',
      'LuckyStroke',
      'UndercoverMillionaire',
      'LeaderboardMaster',
    ] as const
  ).map((type, index): Api<'UserAchievement'> => ({
    type,
    achievedAt: index < 2 ? '2026-01-05T10:00:00.000Z' : undefined,
    progress: index < 4 ? 10 - index * 2 : undefined,
    targetProgress: 10,
    title: type.replace(/(?!^)[A-Z]/g, ' $&'),
    description: 'Play and win ten times.',
    templateUrl: portrait(state, index),
    backgroundColor: one(['#7c5cff', '#2bb673'], index),
    shadowColor: one(['#5a3fd6', '#1e8a56'], index),
  }));

/** The players by their energy, best first. */
function ranking(state: State): Api<'DailyTasksStanding'>[] {
  const users = [...[...state.players.values()].filter(({ energy }) => energy > 0).map(summary), ...othersOf(state)];
  return users
    .toSorted((a, b) => b.energy - a.energy)
    .map((user, index) => ({
      rank: String(index + 1),
      totalTasksCount: Math.ceil(user.energy / 25),
      totalEnergyRewarded: user.energy,
      user,
    }));
}

const pvpRanking = (state: State) =>
  othersOf(state).map(({ username }, index): Api<'PvpGamesStanding'> => ({
    rank: String(index + 1),
    totalZlvAmountWei: wei(12_000 / (index + 1)),
    gamesCount: 40 - index,
    winsCount: 25 - index,
    lossesCount: 15,
    username,
    avatarUrl: index % 2 ? undefined : portrait(state, index),
  }));

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

export const community = {
  charities: (_, { state }) => charitiesOf(state),
  setCharity({ charityId, donationPercent }: { charityId: string; donationPercent: number }, context) {
    const player = signedIn(context);
    const charity = charitiesOf(context.state).find(({ id }) => id === charityId);
    if (!charity) throw refusal('NOT_FOUND');
    if (player.charity !== charity) player.charityChangedAt = timestamp(context.state);
    Object.assign(player, { charity, charityDonationPercentage: donationPercent });
    return charity;
  },
  donationsHistory: ({ paginationInput }: { paginationInput: Api<'PaginationInput'> }, { state }) =>
    paged(donations(state), paginationInput),

  markReferrer({ referralCode }: { referralCode: string }, context) {
    const player = signedIn(context);
    const referrer = [...context.state.players.values()].find(
      other => other.referralCode === referralCode.toUpperCase() && other !== player,
    );
    if (!referrer || player.isReferred) throw refusal('FORBIDDEN');
    referrals(player).referrer = referrer;
    return Object.assign(player, { isReferred: true, referralUsageAvailable: false });
  },
  myReferrer(_, context) {
    const { referrer } = referrals(signedIn(context));
    return referrer && summary(referrer);
  },
  referralUsers({ referralsPaginationInput }: { referralsPaginationInput: Api<'ReferralsPaginationInput'> }, context) {
    const { direct, indirect } = invited(context.state, signedIn(context));
    const users = [...direct, ...indirect].map((user): Api<'ReferralUser'> => ({
      active: user.energy > 0,
      id: user.id,
      user: summary(user),
      type: direct.includes(user) ? 'Direct' : 'Indirect',
      createdAt: user.createdAt,
    }));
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
      activeDirectReferralsCount: direct.filter(({ energy }) => energy > 0).length,
    };
  },
  referralTransactions: ({ paginationInput }: { paginationInput: Api<'PaginationInput'> }) =>
    paged([], paginationInput),
  referralTotalTurnover: () => ({ busdAmountWei: '0' }),

  userAchievements: (_, { state }) => achievementsOf(state),
  recentlyUserAchievements: (_, { state }) => achievementsOf(state).slice(0, 3),

  rankingStats(_, { state }) {
    const standings = ranking(state);
    return {
      totalTasksCount: sum(standings.map(({ totalTasksCount }) => totalTasksCount)),
      totalEnergyRewarded: sum(standings.map(({ totalEnergyRewarded }) => totalEnergyRewarded)),
    };
  },
  rankingMe(_, context) {
    const { walletAddress } = signedIn(context);
    return ranking(context.state).find(({ user }) => user.walletAddress === walletAddress);
  },
  rankingTopPlayers: (_, { state }) => ranking(state),
  leaderboardRankingStats: () => ({ totalZlvAmountWei: wei(31_000), totalGamesPlayed: 259 }),
  leaderboardRankingMe: () => undefined,
  leaderboardRankingTopPlayers: (_, { state }) => pvpRanking(state),
} satisfies Resolvers<Context>;
