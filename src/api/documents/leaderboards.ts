import { graphql } from '@/api/graphql';

export const GET_DAILY_TASKS_LEADERBOARD = graphql(`
  query QueryDailyTasksLeaderboard($rankingInterval: RankingInterval!) {
    rankingStats(rankingInterval: $rankingInterval) {
      totalTasksCount
      totalEnergyRewarded
    }
    rankingMe(rankingInterval: $rankingInterval) {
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
    rankingTopPlayers(rankingInterval: $rankingInterval) {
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
  }
`);

export const GET_PVP_GAMES_LEADERBOARD = graphql(`
  query QueryPvpGamesLeaderboard($leaderboardRankingInterval: LeaderboardRankingInterval!) {
    leaderboardRankingStats(leaderboardRankingInterval: $leaderboardRankingInterval) {
      totalZlvAmountWei
      totalGamesPlayed
    }
    leaderboardRankingMe(leaderboardRankingInterval: $leaderboardRankingInterval) {
      rank
      totalZlvAmountWei
      gamesCount
      winsCount
      lossesCount
      username
      avatarUrl
    }
    leaderboardRankingTopPlayers(leaderboardRankingInterval: $leaderboardRankingInterval) {
      rank
      totalZlvAmountWei
      gamesCount
      winsCount
      lossesCount
      username
      avatarUrl
    }
  }
`);
