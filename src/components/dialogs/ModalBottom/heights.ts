const MAX_SHARE = 0.95;

/** Points, or a share of the window such as "30%". */
export type SheetHeight = number | string;

export const heightToNumber = (height: SheetHeight, windowHeight: number): number =>
  typeof height === 'string' && height.endsWith('%')
    ? (Number.parseFloat(height) / 100) * windowHeight
    : Number(height);

/** The height within what the keyboard leaves free. */
export const heightWithin = (room: number, height: SheetHeight, windowHeight: number): number =>
  Math.min(heightToNumber(height, windowHeight), MAX_SHARE * room);

/** Where a sheet rests whose handle was let go. */
export function restingHeight(
  height: number,
  { room, normal, full, snaps }: { room: number; normal: number; full: number; snaps: boolean },
): number {
  if (height >= normal) return Math.min(height, MAX_SHARE * room);
  return snaps && height < full - height ? 0 : normal;
}
