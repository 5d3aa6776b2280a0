/** How far the curve may rise above the bar. */
export const RISE = 30;
/** Half the width of the rise at its foot. */
const FOOT = 58;
const CORNER = 20;

export type CurveProps = {
  width: number;
  height: number;
  /** Where the rise ends, counted down from its highest possible point. */
  peak: number;
  fill: string;
  stroke: string;
};

/** A bar with round upper corners that rises around its middle. */
export function curve({ width, height, peak }: Pick<CurveProps, 'width' | 'height' | 'peak'>): string {
  const middle = width / 2;
  const bottom = RISE + height;
  return [
    `M0 ${bottom}V${RISE + CORNER}Q0 ${RISE} ${CORNER} ${RISE}`,
    `H${middle - FOOT}C${middle - 36} ${RISE} ${middle - 34} ${peak} ${middle} ${peak}`,
    `S${middle + 36} ${RISE} ${middle + FOOT} ${RISE}`,
    `H${width - CORNER}Q${width} ${RISE} ${width} ${RISE + CORNER}V${bottom}Z`,
  ].join('');
}
