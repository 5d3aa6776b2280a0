import { i18n } from './i18n';

/** Texts for components: `t` changes with the language, so that a component draws anew. */
export const useTexts = () => ({ t: i18n.t, locale: i18n.locale });
