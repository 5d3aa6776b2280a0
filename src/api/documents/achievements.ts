import { graphql } from '@/api/graphql';

const USER_ACHIEVEMENT = graphql(`
  fragment UserAchievement on UserAchievement {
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
`);

export const GET_USER_ACHIEVEMENTS = graphql(
  `
    query UserAchievements {
      userAchievements {
        ...UserAchievement
      }
    }
  `,
  [USER_ACHIEVEMENT],
);

export const GET_RECENTLY_USER_ACHIEVEMENTS = graphql(
  `
    query RecentlyUserAchievements {
      recentlyUserAchievements {
        ...UserAchievement
      }
    }
  `,
  [USER_ACHIEVEMENT],
);
