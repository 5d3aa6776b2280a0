export {
  ComingSoon as Achievements,
  ComingSoon as AchievementsDetails,
} from '@/components/frame/ComingSoon/ComingSoon';
