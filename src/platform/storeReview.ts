import { hasAction, isAvailableAsync, requestReview } from 'expo-store-review';

/** Asks players to rate the app in its store; the browser has none. */
export const storeReview = {
  canAsk: async () => (await hasAction()) && (await isAvailableAsync()),
  ask: requestReview,
};
