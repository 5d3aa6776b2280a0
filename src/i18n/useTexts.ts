import { useSyncExternalStore } from 'react';
import { i18n } from './i18n';

/** Texts for components: `t` changes with the language, and the component draws anew. */
export const useTexts = () => useSyncExternalStore(i18n.subscribe, i18n.current, i18n.current);
