import { openNewRelease } from '@/platform/newRelease';
import { wait } from '@/utils/delays';

export type Library = typeof import('./chain/library');

/** Fetches the wallet library; a browser without a connection goes on trying. */
export async function loadLibrary(): Promise<Library> {
  for (;;) {
    try {
      return await import('./chain/library');
    } catch (error) {
      Console.error('[WALLET] The library is not there', error);
      await openNewRelease();
      await wait(3000);
    }
  }
}
