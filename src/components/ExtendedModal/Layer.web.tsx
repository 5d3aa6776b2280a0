import { type CSSProperties, type KeyboardEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { LayerProps } from './Layer';

/** The browser's own dialog keeps focus and screen reader inside, and stands above all else in the page. */
export function Layer({ label, isClosing, onRequestClose, children }: LayerProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const [isOpen, setIsOpen] = useState(false);

  useLayoutEffect(() => {
    const node = dialog.current;
    if (!node) return;
    if (isClosing) {
      node.inert = node.open = true;
      return () => {
        node.inert = node.open = false;
      };
    }
    node.showModal();
    setIsOpen(true); // Only now can a field of the content take the focus.
    return () => node.close();
  }, [isClosing]);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    onRequestClose?.();
  };

  return createPortal(
    <dialog
      ref={dialog}
      aria-label={label}
      tabIndex={-1} // A press beside its controls keeps the focus inside.
      style={layer}
      onKeyDown={closeOnEscape}
      onCancel={event => event.preventDefault()}
    >
      {isOpen && children}
    </dialog>,
    document.body,
  );
}

const layer: CSSProperties = {
  display: 'flex',
  flexDirection: 'column',
  position: 'fixed',
  inset: 0,
  zIndex: 1,
  boxSizing: 'border-box',
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  margin: 0,
  padding: 0,
  border: 0,
  outline: 'none',
  overflow: 'hidden',
  background: 'none',
};

({}) as typeof import('./Layer.web') satisfies typeof import('./Layer');
