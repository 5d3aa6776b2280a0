export { ComingSoon as Achievements, ComingSoon as AchievementsDetails } from '@/components/ComingSoon/ComingSoon';
