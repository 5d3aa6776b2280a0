import { usePressGuard } from './usePressGuard';

/** For what the player chooses, ticks or switches: a button that is pressed before and after that is meant twice. */
export function useChoicePress(choose: (() => unknown) | undefined) {
  const notePress = usePressGuard(0);
  return () => {
    notePress();
    choose?.();
  };
}
