import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useState,
} from 'react';

const ModalContext = createContext({ isVisible: false, setModalOpened: () => {}, setModalClosed: () => {} });
/** Apart, so that the dialogs themselves don't draw anew with each other. */
const CountContext = createContext<Dispatch<SetStateAction<number>>>(() => {});

/**
 * Whether a dialog, a modal screen or a one-time prompt shows now. They count themselves; what opens only after a
 * while is announced with `setModalOpened`, until it calls `setModalClosed` at its end.
 */
export const useModal = () => useContext(ModalContext);

/** Counts the caller as a dialog while it is open. */
export function useCountedAsDialog(isOpen: boolean) {
  const setCount = useContext(CountContext);
  useEffect(() => {
    if (!isOpen) return;
    setCount(count => count + 1);
    return () => setCount(count => count - 1);
  }, [isOpen, setCount]);
}

export function ModalProvider({ children }: { children: ReactNode }) {
  const [count, setCount] = useState(0);
  const [isAnnounced, setIsAnnounced] = useState(false);
  return (
    <CountContext value={setCount}>
      <ModalContext
        value={{
          isVisible: count > 0 || isAnnounced,
          setModalOpened: () => setIsAnnounced(true),
          setModalClosed: () => setIsAnnounced(false),
        }}
      >
        {children}
      </ModalContext>
    </CountContext>
  );
}
