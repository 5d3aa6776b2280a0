export { AchievementDetailsScreen as AchievementsDetails } from './AchievementDetailsScreen';
export { AchievementsMainScreen as Achievements } from './AchievementsMainScreen';
