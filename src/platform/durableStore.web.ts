import { secureStore } from './secureStore.web';

/** Plain storage loses its last seconds when the browser is killed. */
export const durableStore = secureStore satisfies typeof import('./durableStore').durableStore;
