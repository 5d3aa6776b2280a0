/*
 * Follows the system's keyboard events and gives the keyboard's height to the tree through a
 * context. Outside the provider `useKeyboard` reports a hidden keyboard.
 */
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { isAndroid, isIOS } from '@/utils/env';

const KeyboardContext = createContext({ keyboardHeight: 0, isKeyboardVisible: false });

export const useKeyboard = () => useContext(KeyboardContext);

export function KeyboardProvider({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  const { safeBottom } = useDimensions();

  useEffect(() => {
    // Android sends no "will" events; on iOS they come before the keyboard moves.
    const shown = Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', event =>
      setHeight(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  // Android counts from above the system's own bar, which the app lies under.
  const keyboardHeight = height && height + (isAndroid ? safeBottom : 0);
  // With a height of 300 and a `safeBottom` of 24, Android gets 324 and iOS 300. A height of 0
  // stays 0.
  return (
    <KeyboardContext value={{ keyboardHeight, isKeyboardVisible: keyboardHeight !== 0 }}>{children}</KeyboardContext>
  );
}
