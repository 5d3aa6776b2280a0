/** The wheel's measures, in points; the prizes stand in the outer half of its ring. */
export const WHEEL = { size: 556, radius: 270, ring: { inner: 100, outer: 230 }, gap: 25, prizes: 175 };

const TURNS = 10;

/** How far the wheel turns until one of its segments stands under the pin, in degrees. */
export const stopAngle = (index: number, count: number) => 360 * (TURNS - (index + 0.5) / count);

/** A place on the wheel, seen from its centre; angles run clockwise from the top. */
export function placeAt(radius: number, angle: number) {
  const radians = (angle * Math.PI) / 180;
  return { x: radius * Math.sin(radians), y: -radius * Math.cos(radians) };
}

function write(radius: number, angle: number) {
  const { x, y } = placeAt(radius, angle);
  return `${x.toFixed(2)},${y.toFixed(2)}`;
}

/** The outline of one of several equal segments, which keeps half of a gap to each neighbour. */
export function segment(index: number, count: number, { inner = 0, outer = WHEEL.radius, gap = 0 } = {}) {
  const [from, middle, to] = [0, 0.5, 1].map(part => ((index + part) * 360) / count) as [number, number, number];
  /** In two halves: a whole circle has no arc of its own. */
  const arc = (radius: number, sweep: 0 | 1) => {
    const side = Math.min((Math.asin(gap / 2 / radius) * 180) / Math.PI, middle - from);
    const [start, end] = sweep ? [from + side, to - side] : [to - side, from + side];
    const half = `A${radius},${radius} 0 0 ${sweep} `;
    return `${write(radius, start)}${half}${write(radius, middle)}${half}${write(radius, end)}`;
  };
  return `M${arc(outer, 1)}L${inner ? arc(inner, 0) : '0,0'}Z`;
}
