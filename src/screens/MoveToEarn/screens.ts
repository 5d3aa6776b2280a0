export { ProgressScreen as MoveToEarnProgress } from './ProgressScreen';
export { WelcomeScreen as MoveToEarnWelcome } from './WelcomeScreen';
