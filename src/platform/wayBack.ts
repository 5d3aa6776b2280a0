/** The way back of a browser. Phones hand theirs to the dialog on top by themselves, and keep none of a former start. */
export const wayBack = {
  /** Closes a dialog, of several the last one, until the answered function is called. */
  take: (_close: () => void) => () => {},
  /** Leaves nothing behind the open screen. */
  forget() {},
};
