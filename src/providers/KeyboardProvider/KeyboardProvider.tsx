import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIOS } from '@/utils/env';

const KeyboardContext = createContext({ keyboardHeight: 0, isKeyboardVisible: false });

export const useKeyboard = () => useContext(KeyboardContext);

export function KeyboardProvider({ children }: { children: ReactNode }) {
  const [keyboardHeight, setKeyboardHeight] = useState(0);

  useEffect(() => {
    const shown = Keyboard.addListener(isIOS ? 'keyboardWillShow' : 'keyboardDidShow', event =>
      setKeyboardHeight(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener(isIOS ? 'keyboardWillHide' : 'keyboardDidHide', () => setKeyboardHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  return (
    <KeyboardContext value={{ keyboardHeight, isKeyboardVisible: keyboardHeight !== 0 }}>{children}</KeyboardContext>
  );
}
