import { clipboard } from './clipboard';

/** Where a link stands that somebody followed before there was a player. On phones it was copied before the installation. */
export const followedLink = {
  read: () => clipboard.read(),
  async forget(link: string): Promise<void> {
    // The player may have copied something else since.
    if ((await clipboard.read()).includes(link)) await clipboard.write('');
  },
};
