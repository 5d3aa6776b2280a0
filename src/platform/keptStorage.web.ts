/** Browsers clear what a site has stored when room gets short, or after a week without a visit, unless asked to keep it. */
export async function keepStorage() {
  if (await navigator.storage?.persisted?.()) return;
  await navigator.storage?.persist?.();
}

({}) as typeof import('./keptStorage.web') satisfies typeof import('./keptStorage');
