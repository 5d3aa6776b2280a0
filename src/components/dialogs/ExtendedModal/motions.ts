/** Where a dialog comes from or goes to, as shares of the window. */
type Motion = { x?: number; y?: number; scale?: number; fades?: boolean; bounces?: boolean };

const motions = {
  fadeIn: { fades: true },
  fadeOut: { fades: true },
  slideInUp: { y: 1 },
  slideOutDown: { y: 1 },
  slideInDown: { y: -1 },
  slideInRight: { x: 1 },
  slideOutRight: { x: 1 },
  bounceInLeft: { x: -1, bounces: true },
  bounceOutRight: { x: 1, bounces: true },
  zoomIn: { scale: 0.3, fades: true },
} satisfies Record<string, Motion>;

export type MotionName = keyof typeof motions;
export const motionOf = (name: MotionName): Motion => motions[name];
