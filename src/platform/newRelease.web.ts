/** The release that this tab was last loaded anew for: a host that goes on sending the old one is asked once. */
const KEY = 'newRelease';

const scriptsOf = (page: Document) =>
  [...page.querySelectorAll('body script[src]')].map(script => script.getAttribute('src')).join(' ');

/** The scripts that the host's page names now; none when it can't be reached. */
async function readHost(): Promise<string> {
  const response = await fetch('/', { cache: 'reload', signal: AbortSignal.timeout(10_000) });
  return response.ok ? scriptsOf(new DOMParser().parseFromString(await response.text(), 'text/html')) : '';
}

let isNeeded = false;

/** Keeps the page, and with it the release that runs, for as long as something depends on it. */
export function stayOnRelease(isNow: boolean) {
  isNeeded = isNow;
}

/**
 * A host may drop the code of a release once the next one is there. Where that is why some is missing, this loads the
 * page anew and answers true.
 */
export async function openNewRelease(): Promise<boolean> {
  const next = await readHost().catch(() => '');
  if (isNeeded || !next || next === scriptsOf(document) || next === sessionStorage.getItem(KEY)) return false;
  sessionStorage.setItem(KEY, next);
  location.reload();
  return true;
}

/** Whether code may come before it's needed: some players save data. */
export const fetchesAhead = () => !(navigator as { connection?: { saveData?: boolean } }).connection?.saveData;

({}) as typeof import('./newRelease.web') satisfies typeof import('./newRelease');
