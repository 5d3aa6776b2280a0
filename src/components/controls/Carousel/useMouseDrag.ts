import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones have no mouse. */
export function useMouseDrag(_scroller: RefObject<ScrollView | null>, _page: number, _snaps: boolean): void {}
