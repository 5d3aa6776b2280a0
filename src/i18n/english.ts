export { en as english } from './catalogues/en';
