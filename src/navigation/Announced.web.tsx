import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

const product = document.title;

/**
 * The browser's title follows the heading of the open screen, and the heading takes the focus unless a field does. Who
 * comes back finds the focus where they left it.
 */
export function Announced({ children }: { children: ReactNode }) {
  const place = useRef<HTMLDivElement>(null);
  const held = useRef<HTMLElement>(null);
  const isOpen = useIsFocused();

  useEffect(() => {
    const screen = place.current;
    if (!isOpen || !screen) return;
    held.current?.focus({ preventScroll: true });

    const tell = () => {
      const heading = screen.querySelector<HTMLElement>('h1');
      const name = heading?.textContent;
      document.title = name ? `${name} – ${product}` : product;
      if (!heading || !name || held.current?.isConnected || screen.contains(document.activeElement)) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    };
    tell();
    const changes = new MutationObserver(tell); // headings may come with the data
    changes.observe(screen, { childList: true, characterData: true, subtree: true });
    return () => changes.disconnect();
  }, [isOpen]);

  return (
    <div
      ref={place}
      onFocus={({ target }) => {
        held.current = target;
      }}
      style={{ display: 'contents' }}
    >
      {children}
    </div>
  );
}

({}) as typeof import('./Announced.web') satisfies typeof import('./Announced');
