/** The browser gets no notifications, and nobody is asked to allow them. */
export const notifications: typeof import('./notifications').notifications = {
  isSupported: false,
  registerForPushNotificationsAsync: async () => '',
  setIsSilent: () => {},
  onTap: () => () => {},
  schedule: async () => '',
  cancel: async () => {},
  endAll: async () => {},
};
