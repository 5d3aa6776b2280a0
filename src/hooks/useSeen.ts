import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';

/** A value as the player sees it: what changes behind another screen changes when this one is back in front. */
export function useSeen<Value extends string | number>(value: Value): Value {
  const screen = useContext(NavigationContext);
  const [seen, setSeen] = useState(value);
  useEffect(() => {
    if (!screen || screen.isFocused()) return setSeen(value);
    return screen.addListener('focus', () => setSeen(value));
  }, [screen, value]);
  return seen;
}
