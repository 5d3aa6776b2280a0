/** The collection fills up with empty cards then. */
export const isEmptyCardPets = (pets: readonly unknown[]) => pets.length >= 1 && pets.length <= 3;

export const isDeadPet = (pet: { dead?: boolean | null; ageDead?: boolean | null }) => Boolean(pet.dead || pet.ageDead);
