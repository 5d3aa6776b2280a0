import { websiteUrl } from '@/utils/env';

const { pathname } = location; // before the first screen has its own

/** The browser was led here by the link itself. */
export const followedLink: typeof import('./followedLink').followedLink = {
  read: async () => websiteUrl + pathname,
  forget: async () => {},
};
