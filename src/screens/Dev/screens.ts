export { DevScreen as Dev } from './DevScreen';
