import { Pet } from './pets';
import { drawPet } from './pictures';
import { many, one, recordsOf } from './records';
import type { State } from './state';
import type { Api } from './types';

const portraits = recordsOf((state: State) => many(14, index => drawPet(state, index)));

export const portrait = (state: State, index: number) => one(portraits(state), index).url ?? '';

const names = ['luna', 'milo', 'bella', 'oscar', 'nala', 'simba', 'coco'];

/** Players who fill lists as long as nobody else plays. */
export const othersOf = recordsOf((state: State) =>
  names.map((username, index) => {
    const walletAddress = `0x${String(index + 1).repeat(40)}`;
    const origin = {
      name: 'Biscuit',
      rank: 'common',
      image: one(portraits(state), index),
      creatorAddress: walletAddress,
    };
    return { username, walletAddress, energy: 40 - index * 5, mainPet: new Pet(state, origin) };
  }),
);

export const summaryOf = (pet: Pet): Api<'PetSummary'> => ({
  id: pet.id,
  name: pet.name,
  level: pet.level,
  rank: pet.rank,
  imageUrl: pet.image.url ?? '',
  healthPercentage: pet.healthPercentage,
  ageDays: pet.ageDays,
  maxAgeDays: pet.maxAgeDays,
  levelProgressPercentage: pet.levelProgressPercentage,
  isFromPhoto: pet.image.metadata?.isFromGallery ?? false,
  currentLevelMaxExperience: pet.currentLevelMaxExperience,
  dead: pet.dead,
  age: pet.age,
  ageDead: pet.ageDead,
  experience: pet.experience,
  nftDetectionResult: pet.image.metadata?.detectionResult,
});
