export {
  ComingSoon as MoveToEarnWelcome,
  ComingSoon as MoveToEarnProgress,
} from '@/components/frame/ComingSoon/ComingSoon';
