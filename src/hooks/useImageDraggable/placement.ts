export const PET_IMAGE = {
  /** How much of the picture may lie outside the square. */
  MOVED_OUT_CONTAINER: 0.3,
  MAX_SCALE: 1.5,
  MIN_SCALE: 0.7,
  SCALE_STEP: 0.1,
};

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };
/** The square and the picture in it before it is scaled, in units of the screen. */
export type Sizes = { square: Size; picture: Size };

/** One direction of the two sizes. */
type Axis = { container: number; size: number };
type Range = [start: number, end: number];

function axes({ square, picture }: Sizes): Record<'x' | 'y', Axis> {
  'worklet';
  return {
    x: { container: square.width, size: picture.width },
    y: { container: square.height, size: picture.height },
  };
}

/** The picture stands in the middle until it is moved. */
export function calculateDefaultPosition({ container, size }: Axis): number {
  'worklet';
  return Math.round(container / 2) - Math.round(size / 2);
}

export function calculateScaledSize(size: number, scale: number): number {
  'worklet';
  return Math.round(size * scale);
}

/** How far the scaled picture reaches past its unscaled box on each side. */
export function calculateScaleSpace(scaled: number, size: number): number {
  'worklet';
  return Math.round((scaled - size) / 2);
}

/** How far the picture may be moved. */
export function calculateInputRange(axis: Axis, scale: number): Range {
  'worklet';
  const scaled = calculateScaledSize(axis.size, scale);
  const outside = Math.round(scaled * PET_IMAGE.MOVED_OUT_CONTAINER);
  const centred = calculateScaleSpace(scaled, axis.size) - calculateDefaultPosition(axis);
  const start = centred - outside;
  const end = centred + axis.container - (scaled - outside);
  return end > start ? [start, end] : [0, 0];
}

function clamp(value: number, [start, end]: Range): number {
  'worklet';
  return Math.min(end, Math.max(value, start));
}

/** Where the picture is shown that was dragged so far. */
export function calculateTranslation(dragged: Point, scale: number, sizes: Sizes): Point {
  'worklet';
  const { x, y } = axes(sizes);
  return { x: clamp(dragged.x, calculateInputRange(x, scale)), y: clamp(dragged.y, calculateInputRange(y, scale)) };
}

/** The largest size of a picture that stands whole in the square. */
export function fitInto(square: Size, picture: Size): Size {
  const ratio = Math.min(square.width / picture.width, square.height / picture.height);
  return { width: picture.width * ratio, height: picture.height * ratio };
}

/**
 * The place of the picture in pixels of the background, which covers the square: of a background that isn't square
 * itself, only the middle shows.
 */
export function calculateServerBox(dragged: Point, scale: number, sizes: Sizes, background: Size) {
  const translation = calculateTranslation(dragged, scale, sizes);
  const { x, y } = axes(sizes);
  const ratios = { x: background.width / x.container, y: background.height / y.container };
  const ratio = Math.min(ratios.x, ratios.y);

  const place = (axis: Axis, moved: number, ownRatio: number) => {
    const scaled = calculateScaledSize(axis.size, scale);
    const shown = calculateDefaultPosition(axis) + moved - calculateScaleSpace(scaled, axis.size);
    const hidden = ((ownRatio - ratio) * axis.container) / 2;
    return { start: Math.round(hidden + shown * ratio), size: Math.round(scaled * ratio) };
  };
  const across = place(x, translation.x, ratios.x);
  const down = place(y, translation.y, ratios.y);
  return { top: down.start, left: across.start, width: across.size, height: down.size };
}
