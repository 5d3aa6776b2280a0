type Range = [start: number, end: number];

export const MIN_IMAGE_SCALE = 0.5;
export const MAX_IMAGE_SCALE = 10;

/** The nearest value between two ends, whichever of them is the smaller. */
export function clampBetween(value: number, [a, b]: Range): number {
  'worklet';
  return Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b));
}

/** A picture larger than its room covers it wherever it's moved; a smaller one stays inside. */
export function pictureRange(room: number, size: number, scale: number): Range {
  'worklet';
  const space = (size * scale - room) / 2;
  return [space, -space];
}

/** How far something may be moved from its place, so that it stays between two edges; not at all where it doesn't fit. */
export function rangeBetween(edges: Range, place: number, size: number): Range {
  'worklet';
  const start = edges[0] - place;
  const end = edges[1] - place - size;
  return end > start ? [start, end] : [0, 0];
}
