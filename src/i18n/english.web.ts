/** The others come with the screens of signed-in players. */
export { start as english } from './catalogues/start';
