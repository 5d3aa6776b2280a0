export { HomeMainScreen as Home } from './HomeMainScreen';
