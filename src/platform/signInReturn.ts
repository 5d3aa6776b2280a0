/** Phones answer to the app itself. */
export const signInReturn = { read() {} };
