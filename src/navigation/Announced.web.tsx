import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';

const product = document.title;

/**
 * The browser's title follows the heading of the open screen, and the heading takes the focus unless a field does; where
 * a screen has only sections, the first of theirs does. Who comes back finds the focus where they left it, and so does who
 * has pressed a button that was disabled for a while.
 */
export function Announced({ children }: { children: ReactNode }) {
  const place = useRef<HTMLElement>(null);
  const held = useRef<HTMLElement>(null);
  const isOpen = useIsFocused();

  useEffect(() => {
    const screen = place.current;
    if (!isOpen || !screen) return;
    held.current?.focus({ preventScroll: true });

    let disabled: HTMLElement | undefined;
    const tell = () => {
      const last = held.current;
      if (last?.matches('button:disabled')) {
        disabled = last;
      } else if (last && last === disabled && document.activeElement === document.body) {
        disabled = undefined;
        last.focus({ preventScroll: true });
      }
      const title = screen.querySelector<HTMLElement>('h1');
      const heading = title ?? screen.querySelector<HTMLElement>('h2');
      const name = title?.textContent;
      document.title = name ? `${name} – ${product}` : product;
      if (!heading?.textContent || held.current?.isConnected || screen.contains(document.activeElement)) return;
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    };
    tell();
    const changes = new MutationObserver(tell);
    // Headings may come with the data.
    changes.observe(screen, { childList: true, characterData: true, subtree: true, attributeFilter: ['disabled'] });
    changes.observe(document.body, { childList: true }); // no heading takes the focus below a dialog
    return () => changes.disconnect();
  }, [isOpen]);

  return (
    <main
      ref={place}
      onFocus={({ currentTarget, target }) => {
        // Dialogs tell of theirs, too, and are gone when somebody comes back.
        if (currentTarget.contains(target)) held.current = target;
      }}
      style={{ display: 'contents' }}
    >
      {children}
    </main>
  );
}

({}) as typeof import('./Announced.web') satisfies typeof import('./Announced');
