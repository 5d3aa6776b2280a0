import { useBegun } from '@/providers/MysteryGamesProvider/begun';

/** The two pets that the player has chosen to breed. */
export function usePair() {
  const [first, setFirst] = useBegun('nftEvolutionFirstPet');
  const [second, setSecond] = useBegun('nftEvolutionSecondPet');
  const [slot = 'first', setSlot] = useBegun('nftEvolutionCurrentPetForChoose');
  const isFirst = slot === 'first';
  return {
    first,
    second,
    /** The place that is filled now, with the pet that it holds and the one beside it. */
    setSlot,
    current: isFirst ? first : second,
    other: isFirst ? second : first,
    fill: isFirst ? setFirst : setSecond,
    clear() {
      setFirst(undefined);
      setSecond(undefined);
      setSlot(undefined);
    },
  };
}
