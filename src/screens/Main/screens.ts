export { BottomTabBar as Main } from './BottomTabBar';
