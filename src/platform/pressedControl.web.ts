/** Sooner, nobody notices a wait. */
const PATIENCE = 150;
const CONTROLS = 'button, a, [role]:is([role=button], [role=link], [role=tab], [role=radio])';

let pressed: Element | null = null;
document.addEventListener('click', ({ target }) => (pressed = (target as Element).closest(CONTROLS)), true);

export function showWaiting() {
  const control = pressed;
  let motion: Animation | undefined;
  const timer = setTimeout(() => {
    control?.setAttribute('aria-busy', 'true');
    const fading = { duration: 500, iterations: Infinity, direction: 'alternate' } as const;
    motion = control?.animate({ opacity: [1, 0.4] }, fading);
  }, PATIENCE);
  return () => {
    clearTimeout(timer);
    control?.removeAttribute('aria-busy');
    motion?.cancel();
  };
}

({}) as typeof import('./pressedControl.web') satisfies typeof import('./pressedControl');
