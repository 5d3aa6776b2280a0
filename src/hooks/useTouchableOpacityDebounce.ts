import { useCardPress } from './useCardPress';

/** For rows and cards that open something: a second press within 2 seconds is dropped. */
export const useTouchableOpacityDebounce = (handler?: () => void) => ({
  handleDebounce: useCardPress({ onPress: handler, debouncedPress: true }),
});
