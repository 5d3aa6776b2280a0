export const storeReview = { canAsk: async () => false, ask: async () => {} };

({}) as typeof import('./storeReview.web') satisfies typeof import('./storeReview');
