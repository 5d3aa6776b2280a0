import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { Subject } from 'rxjs';

/** Tells where its edges are, unless it is out of sight. */
export type TellEdges = (tell: (top: number, bottom: number) => void) => void;

/** The bars and main buttons near the lower edge of the app, or of a dialog: no toast covers them. */
export const FeetContext = createContext(new Set<TellEdges>());

export const newFoot = new Subject<void>();

/** For the view that holds them. */
export function useFoot() {
  const feet = useContext(FeetContext);
  const screen = useContext(NavigationContext);
  const view = useRef<View>(null);
  useEffect(() => {
    const foot: TellEdges = tell => {
      if (screen?.isFocused() ?? true) {
        view.current?.measure((_x, _y, _width, height, _pageX, top) => {
          if (height) tell(top, top + height);
        });
      }
    };
    feet.add(foot);
    newFoot.next();
    return () => {
      feet.delete(foot);
    };
  }, [feet, screen]);
  return view;
}
