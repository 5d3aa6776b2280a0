/*
 * Holds the state of the pet being made and shares it, with its setters and the backgrounds,
 * through a context. `MintProvider` first settles what to start from, on the web by reading the
 * storage, and draws nothing until then. `OpenMint` then owns the state: on the web it writes each
 * change to the storage and clears that when the flow is unmounted.
 */
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { GET_BACKGROUNDS } from '@/api/documents/pets';
import type { PetBackground } from '@/api/types';
import { useRecord } from '@/providers/loaders/useRecord';
import { useMintReset } from '@/providers/MintProvider/mintReset';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { isWeb } from '@/utils/env';
import { forgetMint, keepMint, restoreMint } from './keptState';
import { createSetters, FRESH, type MintState, NO_PET } from './mintState';

type MintContextValue = MintState &
  ReturnType<typeof createSetters> & {
    backgrounds: PetBackground[];
    /** There are none, since they couldn't be loaded. */
    backgroundsFailed: boolean;
    reloadBackgrounds: () => Promise<unknown>;
    reset: () => void;
    /** Forgets the picture and the name; the rank and the way stay. */
    resetPet: () => void;
  };

/**
 * `isRetry` stands here and not in `FRESH`, so that a reset leaves it as it is.
 */
const START: MintState = { ...FRESH, isRetry: false };

const MintContext = createContext<MintContextValue>({
  ...START,
  ...createSetters(() => {}),
  backgrounds: [],
  backgroundsFailed: false,
  reloadBackgrounds: async () => undefined,
  reset: () => {},
  resetPet: () => {},
});

/** The pet that is being made. Screens outside the mint flow see none, and change nothing. */
export const useMint = () => useContext(MintContext);

/** Holds the pet that is being made for as long as the mint flow is open. */
export function MintProvider({ children }: { children: ReactNode }) {
  const { user } = useUser();
  const player = user?.id ?? '';
  const { pets } = usePlay();
  const [restored, setRestored] = useState(isWeb ? undefined : START);
  // An effect event, so that it checks against the pets known when the storage answers, without
  // reading again whenever they change.
  const restore = useEffectEvent((kept: Partial<MintState>) => {
    // The page was closed while the pet was being paid.
    const isMinted = pets?.some(({ image }) => image.id === (kept.savedPhoto ?? kept.AIImage)?.id);
    // The first answer wins: a later one, for another player id, doesn't replace a state that is
    // in use.
    setRestored(held => held ?? { ...START, changeRankCheckOut: true, ...(!isMinted && kept) });
  });
  useEffect(() => {
    if (isWeb) void restoreMint(player).then(kept => restore(kept));
  }, [player]);
  return (
    restored && (
      <OpenMint player={player} initial={restored}>
        {children}
      </OpenMint>
    )
  );
}

function OpenMint({ player, initial, children }: { player: string; initial: MintState; children: ReactNode }) {
  const [state, setState] = useState(initial);
  // Merges into the latest state, so that several setters called in one go don't undo each other.
  const change = (changes: Partial<MintState>) => setState(held => ({ ...held, ...changes }));
  const setters = createSetters(change);

  useEffect(() => {
    if (isWeb) keepMint(player, state);
  }, [player, state]);
  // Runs when the flow is left, but not when the page is closed or loaded again, which is why the
  // storage can then restore it.
  useEffect(
    () => () => {
      if (isWeb) void forgetMint();
    },
    [],
  );

  const { data, isFailed, reload } = useRecord(GET_BACKGROUNDS, {}, { isActive: false, fetchPolicy: 'cache-first' });
  const backgrounds = data?.backgrounds ?? [];
  const background = backgrounds[0] ?? null;
  const { rank, editPhoto } = state;
  const loadBackgrounds = useEffectEvent(() => {
    if (!backgrounds.length) void reload();
  });
  // A new photo asks again too, in case the backgrounds failed to come with the rank.
  useEffect(() => {
    if (rank) loadBackgrounds();
  }, [rank, editPhoto]);
  // Runs when the first background changes, so a choice made after that stays.
  useEffect(() => {
    if (background) setState(held => ({ ...held, background }));
  }, [background]);

  // `FRESH` empties the background, and the effect above won't run again for an unchanged one, so
  // it is put back here.
  const reset = () => change({ ...FRESH, background });
  useMintReset(reset);

  return (
    <MintContext
      value={{
        ...state,
        ...setters,
        backgrounds,
        backgroundsFailed: isFailed,
        reloadBackgrounds: reload,
        reset,
        resetPet: () => change({ ...NO_PET, background }),
      }}
    >
      {children}
    </MintContext>
  );
}
