/*
 * Makes up charities with their donations and lets a player choose one to support. The order of
 * `names` ties it together: a name's place decides its city, its total and how many donations it
 * has. Charities and donations are kept per State, so ids and objects stay the same between
 * requests. A choice is written straight onto the player.
 */
import { othersOf, portrait } from './others';
import { many, one, paged, record, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, now, signedIn, type State, timestamp } from './state';
import type { Api, Resolvers } from './types';

const cities = ['Lisbon', 'Porto', 'Faro'];

/** With how many donations each has got. */
const names = {
  'Paws of Hope': 45,
  'Second Home': 5,
  'Wild Hearts': 2,
  'Shelter by the Sea': 0,
  'The Old Dogs': 12,
  'Nine Lives': 7,
  'Hoof and Horn': 1,
  'Free Wings': 3,
};

/** The first has told everything about itself, the second half of it. */
export const charitiesOf = recordsOf((state: State) =>
  Object.keys(names).map((name, index): Api<'Charity'> => {
    const city = one(cities, index);
    const account = name.toLowerCase().replaceAll(' ', '');
    // The second one leaves out its address and social accounts and gives its website without a
    // scheme, so clients meet both gaps.
    const isShy = index === 1;
    return {
      ...record(timestamp(state)),
      name,
      logoUrl: portrait(state, index),
      totalDonationsZlvpWei: wei(1520 * (index + 1)),
      description: `${name} finds a home for animals that have none, and looks after those that need a doctor. Whoever comes to us gets food, a warm place and all the time it takes. We work with vets in ${city}, and visit schools to tell children what an animal needs. Nobody here takes a salary: each donation goes to the animals.`,
      country: 'Portugal',
      city,
      friendlyAddress: isShy ? undefined : `Rua das Flores ${index + 1}, ${city}`,
      website: isShy ? `${account}.example` : `https://${account}.example`,
      email: `hello@${account}.example`,
      instagram: isShy ? undefined : account,
      twitter: isShy ? undefined : account,
      ethAddress: `0x${String(index + 1).repeat(40)}`,
    };
  }),
);

/** Newest first, one each 16 hours; every sixth is a payout. */
const donationsOf = recordsOf((state: State) => {
  const counts = Object.values(names);
  // Amounts fall by 2 from 120.5: the 45th is 120.5 - 88 = 32.5, and a 62nd would be below zero. A
  // payout is a record without a user: the third, the ninth and so on.
  const donations = (place: number) =>
    many(counts[place]!, (index): Api<'DonationRecord'> => ({
      ...record(new Date(now(state) - index * 16 * 3_600_000).toISOString()),
      zlvpAmountWei: wei(120.5 - index * 2),
      user: index % 6 === 2 ? undefined : one(othersOf(state), index),
      txExplorerUrl: `${state.config.blockExplorerURL}/tx/0x${place}${index}`,
    }));
  // Keyed by id; the place links a charity to its count, so both must keep the order of `names`.
  return new Map(charitiesOf(state).map(({ id }, place) => [id, donations(place)]));
});

export const charity = {
  charities: (_, { state }) => charitiesOf(state),
  setCharity({ charityId, donationPercent }: { charityId: string; donationPercent: number }, context) {
    const player = signedIn(context);
    const chosen = charitiesOf(context.state).find(({ id }) => id === charityId);
    if (!chosen) throw refusal('NOT_FOUND');
    // Compared by identity, which works because the player holds the very object from the list. A
    // new percentage for the same charity leaves the date alone.
    if (player.charity !== chosen) player.charityChangedAt = timestamp(context.state);
    Object.assign(player, { charity: chosen, charityDonationPercentage: donationPercent });
    return chosen;
  },
  // An unknown id gives an empty page, not a refusal.
  donationsHistory: (
    { charityId, paginationInput }: { charityId: string; paginationInput: Api<'PaginationInput'> },
    { state },
  ) => paged(donationsOf(state).get(charityId) ?? [], paginationInput),
} satisfies Resolvers<Context>;
