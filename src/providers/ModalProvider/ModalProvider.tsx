import { createContext, type ReactNode, useContext, useState } from 'react';

const ModalContext = createContext({
  isVisible: false,
  setIsVisible: (_value: boolean) => {},
  setModalOpened: () => {},
  setModalClosed: () => {},
});

/** Whether a dialog or a one-time prompt shows now. One flag, not a count: the last writer wins. */
export const useModal = () => useContext(ModalContext);

export function ModalProvider({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <ModalContext
      value={{
        isVisible,
        setIsVisible,
        setModalOpened: () => setIsVisible(true),
        setModalClosed: () => setIsVisible(false),
      }}
    >
      {children}
    </ModalContext>
  );
}
