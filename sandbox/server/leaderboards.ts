import { othersOf, portrait } from './others';
import { wei } from './records';
import { summary } from './referrals';
import { type Context, type Player, signedIn, type State, walletOf } from './state';
import type { Api, Resolvers } from './types';

type Interval = Api<'RankingInterval'>;

/** What a player does in a day, times so much. */
const days: Record<Interval, number> = { Day: 1, Week: 6, Month: 22 };

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const placed = <Standing>(standings: Standing[]) =>
  standings.map((standing, index) => ({ ...standing, rank: String(index + 1) }));

/** The players by their energy, best first. */
function ranking(state: State, interval: Interval): Api<'DailyTasksStanding'>[] {
  const users = [...[...state.players.values()].filter(({ energy }) => energy > 0).map(summary), ...othersOf(state)];
  const standings = users.map(user => ({
    totalTasksCount: Math.ceil(user.energy / 25) * days[interval],
    totalEnergyRewarded: user.energy * days[interval],
    user,
  }));
  return placed(standings.toSorted((a, b) => b.totalEnergyRewarded - a.totalEnergyRewarded));
}

/** The player who asks stands fifth among the others. */
function pvpRanking(state: State, player: Player, interval: Interval): Api<'PvpGamesStanding'>[] {
  const names = othersOf(state).map(({ username }) => username);
  names.splice(4, 0, player.username || walletOf(player));
  return placed(
    names.map((username, index) => {
      const winsCount = (8 - index) * days[interval];
      const lossesCount = 3 * days[interval];
      return {
        totalZlvAmountWei: wei((150 * days[interval]) / (index + 1)),
        gamesCount: winsCount + lossesCount,
        winsCount,
        lossesCount,
        username,
        avatarUrl: index % 2 ? undefined : portrait(state, index),
      };
    }),
  );
}

type Daily = { rankingInterval: Interval };
type Pvp = { leaderboardRankingInterval: Interval };
const pvpOf = ({ leaderboardRankingInterval }: Pvp, context: Context) =>
  pvpRanking(context.state, signedIn(context), leaderboardRankingInterval);

export const leaderboards = {
  rankingStats({ rankingInterval }: Daily, { state }) {
    const standings = ranking(state, rankingInterval);
    return {
      totalTasksCount: sum(standings.map(({ totalTasksCount }) => totalTasksCount)),
      totalEnergyRewarded: sum(standings.map(({ totalEnergyRewarded }) => totalEnergyRewarded)),
    };
  },
  rankingMe({ rankingInterval }: Daily, context) {
    const { walletAddress } = signedIn(context);
    return ranking(context.state, rankingInterval).find(({ user }) => user.walletAddress === walletAddress);
  },
  rankingTopPlayers: ({ rankingInterval }: Daily, { state }) => ranking(state, rankingInterval),
  leaderboardRankingStats(interval: Pvp, context) {
    const standings = pvpOf(interval, context);
    return {
      totalZlvAmountWei: String(standings.reduce((total, standing) => total + BigInt(standing.totalZlvAmountWei), 0n)),
      totalGamesPlayed: sum(standings.map(({ gamesCount }) => gamesCount)),
    };
  },
  leaderboardRankingMe: (interval: Pvp, context) => pvpOf(interval, context)[4],
  leaderboardRankingTopPlayers: pvpOf,
} satisfies Resolvers<Context>;
