/** Scroll bars and fields of the browser follow the scheme. */
export async function dressWindow(scheme: 'light' | 'dark', _background: string): Promise<void> {
  document.documentElement.style.colorScheme = scheme;
}

({}) as typeof import('./window.web') satisfies typeof import('./window');
