export { ComingSoon as MoveToEarnWelcome, ComingSoon as MoveToEarnProgress } from '@/components/ComingSoon/ComingSoon';
