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

({}) as typeof import('./window.web') satisfies typeof import('./window');
