import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Acts each time that the calling screen comes to the front. An answer is called when it is there no more. */
export function useOnFocus(action: () => void | (() => void)) {
  const isFocused = useIsFocused();
  const run = useEffectEvent(action);
  useEffect(() => (isFocused ? run() : undefined), [isFocused]);
}
