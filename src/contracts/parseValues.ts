/** What the server has written for a call or a signature. JavaScript would round long numbers: they stay text. */
export const parseNumbers = (json: string): unknown =>
  JSON.parse(json.replace(/"(?:[^"\\]|\\.)*"|\d{16,}/g, found => (found.startsWith('"') ? found : `"${found}"`)));

/** The arguments of a prepared call. */
export const parseValues = (json: string) => parseNumbers(json) as unknown[];
