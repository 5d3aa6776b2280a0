/** Android and the browser have no store to buy from. */
export const purchases: typeof import('./purchases.ios').purchases = {
  isAvailable: false,
  configure: async () => false,
  getProducts: async () => [],
  buy: async () => {
    throw new Error('There is no store');
  },
  nameFailure: async () => '',
};

export type { StoreProduct } from './purchases.ios';
