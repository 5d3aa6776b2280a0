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

const SWITCHES = ['checkbox', 'radio', 'switch', 'tab'];

// The space bar presses them as it does anywhere else; React Native knows it for buttons only.
document.addEventListener('keydown', event => {
  const control = event.target as HTMLElement;
  if (event.key !== ' ' || !SWITCHES.includes(control.getAttribute('role') ?? '')) return;
  event.preventDefault(); // no scrolling
  control.click();
});

({}) as typeof import('./window.web') satisfies typeof import('./window');
