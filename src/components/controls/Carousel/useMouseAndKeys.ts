import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones have neither mouse nor keyboard. */
export function useMouseAndKeys(_scroller: RefObject<ScrollView | null>, _page: number, _snaps: boolean): void {}
