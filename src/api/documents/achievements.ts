import { graphql } from '@/api/graphql';

export const GET_USER_ACHIEVEMENTS = graphql(`
  query UserAchievements {
    userAchievements {
      type
      achievedAt
      progress
      targetProgress
      title
      description
      templateUrl
      backgroundColor
      shadowColor
    }
  }
`);

export const GET_RECENTLY_USER_ACHIEVEMENTS = graphql(`
  query RecentlyUserAchievements {
    recentlyUserAchievements {
      type
      achievedAt
      progress
      targetProgress
      title
      description
      templateUrl
      backgroundColor
      shadowColor
    }
  }
`);
