import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { FloatProps } from './Float';

/** The page below stays in use; any press, scroll or Escape closes the bubble. */
export function Float({ onClose, children }: FloatProps) {
  const layer = useRef<HTMLDivElement>(null);
  const close = useEffectEvent(onClose);

  useLayoutEffect(() => layer.current?.showPopover?.(), []);
  useEffect(() => {
    const closeOnEscape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      const dialog = (event.target as Element).closest('dialog');
      if (dialog && !dialog.contains(layer.current)) return; // it has opened over the bubble
      event.preventDefault(); // the dialog behind the bubble stays
      event.stopPropagation();
      close();
    };
    const leave = new AbortController();
    const options = { capture: true, signal: leave.signal };
    document.addEventListener('pointerdown', () => close(), options);
    document.addEventListener('wheel', () => close(), options);
    document.addEventListener('keydown', closeOnEscape, options);
    return () => leave.abort();
  }, []);

  return (
    <div ref={layer} popover="manual" style={floating}>
      {children}
    </div>
  );
}

const floating: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  margin: 0,
  padding: 0,
  border: 0,
  background: 'none',
  overflow: 'hidden',
  pointerEvents: 'none',
};

({}) as typeof import('./Float.web') satisfies typeof import('./Float');
