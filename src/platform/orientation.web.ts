import { isDesktop } from '@/utils/env';

/** A browser may not turn the phone's picture: the page lies on its side instead, see public/index.html. */
export async function turnScreen(isLandscape: boolean): Promise<void> {
  document.documentElement.classList.toggle('landscape', isLandscape && !isDesktop);
}

({}) as typeof import('./orientation.web') satisfies typeof import('./orientation');
