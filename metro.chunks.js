const { createHash } = require('node:crypto');
const { Worker } = require('jest-worker');

/**
 * How many files have to need a module for it to load at the start, if one of the first screens does, and how many
 * characters such modules may have.
 */
const many = 8;
const room = 400_000;
/** How many have to need one that comes with the first of them, in a file that all these share. */
const some = 4;
const holds =
  paths =>
  ({ metadata }) =>
    metadata.modulePaths.some(path => paths.test(path));
const isFirst = holds(/screens\/(Main|Home|Login|LoginOnBoarding)\/screens\.ts$/);
/** They come before that file does, and bring along all that they need. */
const isEarly = holds(
  /screens\/(Main|Home|Login|LoginOnBoarding|Wallet\/CoinsMainScreen)\b|WalletProvider\/chain\/|payment\/Payout\//,
);

/** The modules of a file, one a line: their code by their ids, and the ids that each needs. */
function readModules(source) {
  return new Map(
    source
      .split(/^(?=__d\()/m)
      .filter(code => code.startsWith('__d('))
      .map(text => {
        const [code, id, needs] = /^[^]*},(\d+),([[{].*[\]}])\);/.exec(text);
        const { paths: _paths, ...needed } = JSON.parse(needs);
        return [Number(id), { code, needs: Object.values(needed) }];
      }),
  );
}

/** What a file needs of the common modules, directly and through one another. */
function neededBy(source, common) {
  const needed = new Set();
  const look = ids => {
    for (const id of ids) {
      if (!common.has(id) || needed.has(id)) continue;
      needed.add(id);
      look(common.get(id).needs);
    }
  };
  for (const { needs } of readModules(source).values()) look(needs);
  return needed;
}

const insert = (source, modules) => {
  const end = source.search(/^(__r\(|\/\/# )/m);
  const at = end < 0 ? source.length : end;
  return [source.slice(0, at).trimEnd(), ...modules, source.slice(at)].join('\n');
};

/** Has the browser fetch a file along with each of those that need it, which their names tell. */
const fetchAlong = file =>
  `(() => {
  const name = '__loadBundleAsync';
  const set = load => {
    const value = path => (path.endsWith('-more.js') ? Promise.all([load('${file}'), load(path)]) : load(path));
    Object.defineProperty(globalThis, name, { value });
  };
  Object.defineProperty(globalThis, name, { set, configurable: true });
})();`.replaceAll(/\n */g, ' ');

/**
 * Metro gathers all that any two asynchronous files share in one common file, which loads at the start and would grow
 * with every family of screens. This leaves there only what many share. What some share comes in a file of its own when
 * the first screen stands, and each other file gets a copy of what it needs: the browser keeps the first copy that it
 * meets.
 */
function shareLess(artifacts) {
  const scripts = artifacts.filter(({ type }) => type === 'js');
  const shared = scripts.find(({ filename }) => filename.includes('__common'));
  if (!shared) return;
  const common = readModules(shared.source);
  const users = scripts
    .filter(({ metadata }) => metadata.isAsync)
    .map(script => ({ script, needed: neededBy(script.source, common) }));
  const uses = id => users.filter(({ needed }) => needed.has(id)).length;
  const firsts = users.filter(({ script }) => isFirst(script));
  let left = room;
  const often = new Set(
    [...common.keys()]
      .filter(id => uses(id) >= many && firsts.some(({ needed }) => needed.has(id)))
      .sort((one, other) => uses(other) - uses(one))
      .filter(id => (left -= common.get(id).code.length) > 0),
  );

  const later = new Set();
  const add = id => {
    if (!common.has(id) || often.has(id) || later.has(id)) return;
    later.add(id);
    common.get(id).needs.forEach(add);
  };
  const others = users.filter(({ script }) => !isEarly(script));
  for (const id of common.keys()) if (others.filter(({ needed }) => needed.has(id)).length >= some) add(id);
  const codeOf = ids => [...common].filter(([id]) => ids.has(id)).map(([, { code }]) => code);
  const laterUsers = others.filter(({ needed }) => [...needed].some(id => later.has(id)));

  // Browsers keep a file under its name for good: that has to change with all that is put into the file here.
  const hashOf = text => createHash('md5').update(text).digest('hex');
  const version = hashOf([shared.source, ...often, '', ...later].join());
  const names = laterUsers.map(({ script }) => script.filename).join();
  const rename = text =>
    text.replace(/(?<=-)[0-9a-f]{32}(?=\.js)/g, hash => hashOf(hash + version) + (names.includes(hash) ? '-more' : ''));

  for (const { script, needed } of users) {
    const isCopied = id => !often.has(id) && (isEarly(script) || !later.has(id));
    script.source = insert(script.source, codeOf(new Set([...needed].filter(isCopied))));
  }
  const laterName = `_expo/static/js/web/shared-${version}.js`;
  shared.source = insert(fetchAlong(`/${laterName}`), codeOf(often));
  const metadata = { ...shared.metadata, isAsync: true, modulePaths: [] };
  artifacts.push({ ...shared, filename: laterName, source: insert('', codeOf(later)), metadata });
  for (const artifact of artifacts) {
    artifact.filename = rename(artifact.filename);
    artifact.source = rename(artifact.source);
    artifact.metadata = JSON.parse(rename(JSON.stringify(artifact.metadata)));
  }
}

/**
 * Metro makes module by module small, and keeps each for the next export. Whole files become smaller, since their
 * modules then use the same names, but that takes its time with each export.
 */
async function shrink(artifacts) {
  const threads = new Worker(require.resolve('./metro.shrink'), { enableWorkerThreads: true });
  const scripts = artifacts.filter(({ type }) => type === 'js');
  await Promise.all(
    scripts
      .toSorted((one, other) => other.source.length - one.source.length)
      .map(async script => (script.source = await threads.shrink(script.source))),
  );
  await threads.end();
}

const beyondAscii = /[\u0080-\uffff]/g;

/** One letter from beyond Latin would have the browser keep, and read, the whole file in twice the room. */
function spellOut(artifacts) {
  for (const artifact of artifacts) {
    const letters = artifact.type === 'js' ? (artifact.source.match(beyondAscii) ?? []) : [];
    if (letters.length > artifact.source.length / 100) continue; // a catalogue in another script
    artifact.source = artifact.source.replace(
      beyondAscii,
      letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`,
    );
  }
}

/** Has the browser compile what loads at the start while it comes in, all at once: most of it runs soon. */
function compileEarly(artifacts) {
  for (const artifact of artifacts) {
    if (artifact.type === 'js' && !artifact.metadata.isAsync)
      artifact.source = `//# allFunctionsCalledOnLoad\n${artifact.source}`;
  }
}

/** Applies to what is exported for browsers. Phones get one file, which is compiled already. */
module.exports = serialize =>
  async function serializeFiles(...given) {
    const output = await serialize(...given);
    const [, , { transformOptions }] = given;
    if (output.artifacts && transformOptions.platform === 'web') {
      shareLess(output.artifacts);
      if (!transformOptions.minify) await shrink(output.artifacts);
      spellOut(output.artifacts);
      compileEarly(output.artifacts);
    }
    return output;
  };
