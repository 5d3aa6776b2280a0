/** The browser's chat is a frame in the page, which is gone with its player: see SupportChat.web.tsx. */
export const supportChat: typeof import('./supportChat').supportChat = {
  isAvailable: true,
  open: async () => {},
  signOut: async () => {},
};
