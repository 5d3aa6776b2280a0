import { graphql } from '@/api/graphql';

const DAILY_TASKS_STANDING = graphql(`
  fragment DailyTasksStanding on DailyTasksStanding {
    rank
    totalTasksCount
    totalEnergyRewarded
    user {
      username
      walletAddress
      mainPet {
        id
        name
        image {
          id
          filename
          url
          thumbnailUrl
        }
      }
    }
  }
`);

export const GET_DAILY_TASKS_LEADERBOARD = graphql(
  `
    query QueryDailyTasksLeaderboard($rankingInterval: RankingInterval!) {
      rankingStats(rankingInterval: $rankingInterval) {
        totalTasksCount
        totalEnergyRewarded
      }
      rankingMe(rankingInterval: $rankingInterval) {
        ...DailyTasksStanding
      }
      rankingTopPlayers(rankingInterval: $rankingInterval) {
        ...DailyTasksStanding
      }
    }
  `,
  [DAILY_TASKS_STANDING],
);

const PVP_GAMES_STANDING = graphql(`
  fragment PvpGamesStanding on PvpGamesStanding {
    rank
    totalZlvAmountWei
    gamesCount
    winsCount
    lossesCount
    username
    avatarUrl
  }
`);

export const GET_PVP_GAMES_LEADERBOARD = graphql(
  `
    query QueryPvpGamesLeaderboard($leaderboardRankingInterval: LeaderboardRankingInterval!) {
      leaderboardRankingStats(leaderboardRankingInterval: $leaderboardRankingInterval) {
        totalZlvAmountWei
        totalGamesPlayed
      }
      leaderboardRankingMe(leaderboardRankingInterval: $leaderboardRankingInterval) {
        ...PvpGamesStanding
      }
      leaderboardRankingTopPlayers(leaderboardRankingInterval: $leaderboardRankingInterval) {
        ...PvpGamesStanding
      }
    }
  `,
  [PVP_GAMES_STANDING],
);
