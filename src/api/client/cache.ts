import { InMemoryCache } from '@apollo/client/cache';

/** Records without an id, of which documents select different fields: the cache keeps them all. */
const mergedFields = [
  'config',
  'exchangeRates',
  'zlvBalance',
  'rankingMe',
  'socialTaskConfig',
  'verificationTaskConfig',
  'moveTaskConfig',
  'playTaskConfig',
];

export const createCache = () =>
  new InMemoryCache({
    typePolicies: {
      Query: {
        fields: {
          ...Object.fromEntries(mergedFields.map(field => [field, { merge: true }])),
          // A pet that has left the account disappears with the next answer.
          pets: { merge: false },
        },
      },
      // Some documents select a picture without its id: it belongs to its pet.
      Pet: { fields: { image: { merge: true } } },
      PetImage: { keyFields: false },
    },
  });
