import type { DetectionResult, DraftImage, PetBackground, Rank, Text2ImageAttribute } from '@/api/types';

/** Where the pet stands on its background, in units of the screen. */
export type PhotoPlacement = { top: number; left: number; scale: number; width: number; height: number };
/** The cut-out of a photo; it has no place until the player has given it one. */
export type EditPhoto = { file: DraftImage; position: PhotoPlacement | null; uri: string };
/** A picture that the server drew; `localUrl` shows it at once. */
export type GeneratedImage = { id: string; localUrl: string; url: string };
export type MintWay = 'PHOTO' | 'IMAGINATION';

export type MintState = {
  rank: Rank | null;
  editPhoto: EditPhoto | null;
  background: PetBackground | null;
  /** The photo on its background, as the pet will show it. */
  savedPhoto: DraftImage | null;
  name: string | null;
  /** What the server saw on the photo. */
  detectionResult: DetectionResult[] | null;
  /** The chosen one of the generated pictures. */
  AIImage: DraftImage | null;
  AIImages: GeneratedImage[] | null;
  AIFormData: Text2ImageAttribute[] | undefined;
  currentFlow: MintWay | null;
  /** Below the picture is only the choice of ranks: the player went back to it from the checkout or by a reload. */
  changeRankCheckOut: boolean;
  /** The same choices are to give new pictures. */
  isRetry: boolean;
};

export const NO_PET = {
  editPhoto: null,
  background: null,
  savedPhoto: null,
  name: null,
  detectionResult: null,
  AIImage: null,
  AIImages: null,
} satisfies Partial<MintState>;

export const FRESH = {
  ...NO_PET,
  rank: null,
  AIFormData: undefined,
  currentFlow: null,
  changeRankCheckOut: false,
} satisfies Partial<MintState>;

export const createSetters = (change: (changes: Partial<MintState>) => void) => ({
  setRank: (rank: MintState['rank']) => change({ rank }),
  setEditPhoto: (editPhoto: MintState['editPhoto']) => change({ editPhoto }),
  setBackground: (background: MintState['background']) => change({ background }),
  setSavedPhoto: (savedPhoto: MintState['savedPhoto']) => change({ savedPhoto }),
  setName: (name: MintState['name']) => change({ name }),
  setDetectionResult: (detectionResult: MintState['detectionResult']) => change({ detectionResult }),
  setAIImage: (AIImage: MintState['AIImage']) => change({ AIImage }),
  setAIImages: (AIImages: MintState['AIImages']) => change({ AIImages }),
  setAIFormData: (AIFormData: MintState['AIFormData']) => change({ AIFormData }),
  setCurrentFlow: (currentFlow: MintState['currentFlow']) => change({ currentFlow }),
  setChangeRankCheckOut: (changeRankCheckOut: boolean) => change({ changeRankCheckOut }),
  setIsRetry: (isRetry: boolean) => change({ isRetry }),
});
