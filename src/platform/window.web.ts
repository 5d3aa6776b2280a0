import type { View } from 'react-native';

/** Scroll bars and fields of the browser follow the scheme. */
export async function dressWindow(scheme: 'light' | 'dark', _background: string): Promise<void> {
  document.documentElement.style.colorScheme = scheme;
}

/** The way back would show what stood behind the lock: the page hides when it is left, and then begins anew. */
export function neverKeepPage() {
  addEventListener('pagehide', ({ persisted }) => {
    if (persisted) document.body.hidden = true;
  });
  addEventListener('pageshow', ({ persisted }) => {
    if (persisted) location.reload();
  });
}

/** Keeps the keyboard from what stands beside a sheet, until the answered function is called. */
export function coverPage(sheet: View | null): () => void {
  const node = sheet as unknown as HTMLElement | null;
  const covered = ([...(node?.parentElement?.children ?? [])] as HTMLElement[]).filter(
    other => other !== node && !other.inert,
  );
  for (const other of covered) other.inert = true;
  return () => {
    for (const other of covered) other.inert = false;
  };
}

// iPhones zoom into a field with small letters and stay there. They let the player zoom all the same, others wouldn't.
if (/iPhone|iPad|Macintosh/.test(navigator.userAgent)) {
  const viewport = document.querySelector<HTMLMetaElement>('meta[name=viewport]');
  if (viewport) viewport.content += ', maximum-scale=1';
}

const SWITCHES = ['checkbox', 'radio', 'switch', 'tab'];

// The space bar presses them as it does anywhere else; React Native knows it for buttons only.
document.addEventListener('keydown', event => {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !SWITCHES.includes(control.getAttribute('role') ?? '')) return;
  event.preventDefault(); // no scrolling
  control.click();
});

({}) as typeof import('./window.web') satisfies typeof import('./window');
