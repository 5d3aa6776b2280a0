import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';

type Frame = { width: number; height: number };

/**
 * Stands in the browser for what tells navigators their size, see metro.config.js: to measure that, the browser would lay
 * out the whole first screen while it is still being built. It matters only to headers and bars that the game replaces.
 */
export const useFrameSize = <Value>(select: (frame: Frame) => Value) => select(Dimensions.get('window'));

export const FrameSizeProvider = ({ render }: { render: (frame: object) => ReactNode }) => render({});
