export { LoginOnBoardingScreen } from './LoginOnBoardingScreen';
