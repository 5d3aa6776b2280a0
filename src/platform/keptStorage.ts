/** A phone deletes what an app has stored only with the app. */
export async function keepStorage() {}
