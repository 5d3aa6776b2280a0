import type { Palette } from '@/theme/palettes';
import { convertHexToRGBA } from '@/theme/styles';

/** Nothing dims the page in a browser: an edge and a wide soft shadow lift a dialog off it. */
export const webDepth = ({ shadowColor, modalOverlay, opacity }: Palette['modal']) =>
  `0 0 0 1px ${shadowColor}, 0 0 160px ${convertHexToRGBA(modalOverlay, 0.4 * opacity)}`;
