/** The collection fills up with empty cards then. */
export const isEmptyCardPets = (pets: readonly unknown[]) => pets.length >= 1 && pets.length <= 3;

export const isDeadPet = (pet: { dead?: boolean | null; ageDead?: boolean | null }) => Boolean(pet.dead || pet.ageDead);

type Dated = { lastTransferAt?: string | null; createdAt: string };

const arrivedAt = ({ lastTransferAt, createdAt }: Dated) => Date.parse(lastTransferAt || createdAt);

/** 1 when `b` came to the player after `a`, otherwise -1: no order for pets that came at the same time. */
export const sortPetsByLastTransferAndCreated = (a: Dated, b: Dated) => (arrivedAt(b) > arrivedAt(a) ? 1 : -1);

/** Those that came last stand first; those that came at the same time stay in their order. */
export const newestPetsFirst = <Pet extends Dated>(pets: readonly Pet[]): Pet[] =>
  [...pets].sort((a, b) => sortPetsByLastTransferAndCreated(a, b) - sortPetsByLastTransferAndCreated(b, a));
