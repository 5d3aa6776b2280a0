import { convertHexToRGBA } from '@/theme/styles';

/** What a player can give the invitation card: a colour, and its tint for the ground. */
export const ReferralCardBackgrounds = [
  '9683FC',
  'C086EA',
  'F08975',
  '8099FF',
  '6BC79B',
  'DD888C',
  'A1BF69',
  'D8BA6F',
  'D5A881',
  'CD9898',
].map(id => ({ id, color: `#${id}`, opacity: convertHexToRGBA(id, 0.15) }));

export type ReferralCardBackground = (typeof ReferralCardBackgrounds)[number];
