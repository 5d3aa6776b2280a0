import { useEffect, useState } from 'react';
import type { PetBackground, Rank } from '@/api/types';
import type { Size } from '@/hooks/useImageDraggable/placement';
import { useImageDraggable } from '@/hooks/useImageDraggable/useImageDraggable';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { getImageSize } from '@/platform/pictures';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { isAvailableForMint } from '@/providers/RankProvider/ranks';
import { waitForClick } from '@/utils/delays';

/** The size of a picture; one that can't be read counts as a square. */
function useImageSize(uri: string | undefined) {
  const [known, setKnown] = useState<{ uri: string; size: Size }>();
  useEffect(() => {
    if (!uri) return;
    const hold = (size: Size) => setKnown({ uri, size });
    getImageSize(uri).then(hold, () => hold({ width: 1, height: 1 }));
  }, [uri]);
  return known && known.uri === uri ? known.size : undefined;
}

export function useMintPetEditPhoto() {
  const { goBack, replace } = useNavigation();
  const { canUsePayments } = useConfig();
  const { rankBySlug } = useRanks();
  const { editPhoto, setEditPhoto, backgrounds, background, setBackground, rank, setRank, ...mint } = useMint();
  const [isPetLoading, setIsPetLoading] = useState(true);
  const deleting = useVisibleHook();
  const leaving = useVisibleHook();
  const upgrade = useVisibleHook();
  const locked = useVisibleHook();
  const [offeredRank, setOfferedRank] = useState<Rank>();

  const placement = useImageDraggable({ saved: editPhoto?.position, picture: useImageSize(editPhoto?.uri) });

  const isLocked = background && rank && !background.ranks.includes(rank.slug);
  const shownBackground = isLocked ? backgrounds.at(-1) : (background ?? undefined);
  useEffect(() => {
    if (shownBackground && shownBackground !== background) setBackground(shownBackground);
  }, [shownBackground, background, setBackground]);

  return {
    placement,
    photo: editPhoto,
    isPetLoading,
    endPetLoading: () => setIsPetLoading(false),
    backgrounds,
    backgroundsFailed: mint.backgroundsFailed,
    reloadBackgrounds: mint.reloadBackgrounds,
    shownBackground,
    setBackground,
    rank,

    /** The last rank of a background is the one that opens it. */
    unlock({ ranks }: PetBackground) {
      const offered = rankBySlug(ranks.at(-1));
      if (!offered) return;
      setOfferedRank(offered);
      if (isAvailableForMint(offered, canUsePayments)) upgrade.open();
      else locked.open();
    },
    upgrade,
    locked,
    offeredRank,
    takeRank() {
      if (offeredRank) setRank(offeredRank);
      upgrade.close();
    },

    deleting,
    async deletePhoto() {
      if (mint.currentFlow !== 'PHOTO') return;
      deleting.close();
      setEditPhoto(null);
      await waitForClick();
      replace(ROUTES.MINT_PET_PICK_PHOTO);
    },
    leaving,
    leave() {
      mint.resetPet();
      leaving.close();
      goBack();
    },
  };
}
