export { MainTabs as Main } from './MainTabs';
