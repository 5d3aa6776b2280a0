import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, mkdtemp, readdir, readFile, rename, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { type Chain, startChain } from '../chain/chain';
import { gameChain } from '../chain/config';
import { run } from './run';

const root = join(__dirname, '../..');
const cache = join(root, '.cache');
const sources = [
  'sandbox/chain/chain.ts',
  'sandbox/chain/config.ts',
  'src',
  'assets',
  'public',
  'scripts/exportWeb.mjs',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.chunks.js',
  'metro.config.js',
  'metro.shrink.js',
  'metro.svg.js',
  'package-lock.json',
];
const expo = join(root, 'node_modules/expo/bin/cli');
/** Otherwise it loads a debugger for phones, and tells the local network of itself. */
const offline = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', EXPO_UNSTABLE_HEADLESS: '1', EXPO_NO_WEB_SETUP: '0' };
/** Opens every screen to tools and tests, see src/App.sandbox.tsx; players' builds don't have it. */
const door = { SANDBOX: '1' };

/** Where nobody is, so that each link can be told from the others. */
const links = ['discord', 'telegram', 'twitter', 'instagram', 'youtube', 'tiktok'];
const chats = ['en', 'ru', 'uk', 'pl', 'id', 'es', 'tr', 'in', 'fr', 'pt', 'cn', 'kr', 'jp', 'ab', 'pp', 'vt', 'bg'];
const addresses = {
  COMMUNITY_LINKS: JSON.stringify(
    Object.fromEntries([...links, ...chats].map(name => [name, `https://${name}.example.com/`])),
  ),
  DEX_WEBSITE_URL: 'https://exchange.example.com/',
  CHART_URL: '/chart/',
  SPACE_ID_URL: 'https://names.example.com/',
  SPACE_ID_BLOG_URL: 'https://blog.names.example.com',
  BNB_VIDEO_URL: '/video/',
  BNB_EXCHANGE_URL: 'https://exchange.example.com',
  CHAT_SCRIPT_URL: '/chat/widget/',
};

/** The wallet has to do with this chain and its contracts only. */
const trust = (chain: Chain) => ({ GAME_CHAIN: JSON.stringify(gameChain(chain)) });

/** Services that players' builds report to. */
const services = { SENTRY_DSN: 'https://key@crashes.example.com/1', ANALYTICS_MEASUREMENT_ID: 'G-SANDBOX' };

/** Opens by itself over the first screen, where tests would have to close it each time. */
const giveaway = {
  GIVEAWAY_DISCORD_URL: 'https://discord.giveaway.example.com/',
  GIVEAWAY_WEBSITE_URL: 'https://giveaway.example.com/',
  GIVEAWAY_VIDEO_URL: '/video/',
};

async function filesIn(path: string): Promise<string[]> {
  if (!existsSync(path)) return [];
  if ((await stat(path)).isFile()) return [path];
  const inner = await readdir(path);
  return (await Promise.all(inner.toSorted().map(name => filesIn(join(path, name))))).flat();
}

async function fingerprint() {
  const hash = createHash('sha1');
  for (const source of sources) {
    for (const file of await filesIn(join(root, source)))
      hash.update(file.slice(root.length)).update(await readFile(file));
  }
  return hash.digest('hex').slice(0, 12);
}

/** Exports the client, unless its sources are as they were; answers the folder. */
async function exportOnce(kind: string, command: string[], settings: () => Promise<Record<string, string>>) {
  const folder = join(cache, `client-${kind}${await fingerprint()}`);
  if (existsSync(folder)) return folder;
  await mkdir(cache, { recursive: true });
  const fresh = await mkdtemp(join(cache, 'exporting-'));
  console.log('Bundling the game, which takes up to two minutes');
  let output = '';
  const keep = (text: string) => (output += text);
  const env = { ...offline, ...(await settings()) };
  const exporting = run([...command, '--output-dir', fresh], { env, onOutput: keep, onError: keep });
  if (await exporting.ended) throw new Error(`The client can't be exported:\n${output}`);
  await removeOldExports();
  // Another run may have exported the same meanwhile.
  await rename(fresh, folder).catch(() => rm(fresh, { recursive: true }));
  return folder;
}

/** Exports the client for the browser. `release` makes it as small as players get it, which takes longer. */
export async function exportClient({ release = false } = {}) {
  const command = release ? ['npm', 'run', 'build:web', '--'] : [process.execPath, join(root, 'scripts/exportWeb.mjs')];
  return exportOnce(release ? 'release-' : '', command, async () => {
    const chain = await startChain();
    await chain.stop();
    return { ...addresses, ...trust(chain), ...(release ? services : door) };
  });
}

/** Exports the client for phones, readable; answers the file with its code. */
export async function exportPhone(system: 'android' | 'ios') {
  const command = [process.execPath, expo, 'export', '--platform', system, '--no-bytecode', '--no-minify'];
  const folder = join(await exportOnce(`${system}-`, command, async () => door), '_expo/static/js', system);
  return join(folder, (await readdir(folder))[0]!);
}

async function removeOldExports() {
  const hour = 3_600_000;
  for (const name of await readdir(cache)) {
    const folder = join(cache, name);
    const isOld = name.startsWith('client-') && Date.now() - (await stat(folder)).mtimeMs > hour;
    if (isOld) await rm(folder, { recursive: true, force: true });
  }
}

let isTalk = false;

/** Leaves out what the page says to its own console, which the browser shows, too. */
function printNews(text: string) {
  for (const line of text.split(/(?<=\n)/)) {
    if (line.startsWith('Web ')) isTalk = /^Web +(LOG|INFO|DEBUG) /.test(line);
    if (!isTalk) process.stdout.write(line);
  }
}

/** Starts the client's development server, which shows every change of the sources at once. */
export function developClient(port: number, serverUrl: string, chain: Chain) {
  const settings = { ...addresses, ...giveaway };
  // The server's own pages stand at its address, not at the client's.
  const absolute = Object.entries(settings).map(([name, url]) => [name, url.replace(/^(?=\/)/, serverUrl)]);
  const server = run([process.execPath, expo, 'start', '--web', '--port', String(port)], {
    env: { ...offline, ...Object.fromEntries(absolute), ...door, ...trust(chain), SERVER_URL: serverUrl },
    onOutput: printNews,
  });
  return { url: `http://localhost:${port}`, ...server };
}
