import serializeWith from '../../metro.chunks';

type File = { type: string; filename: string; source: string; metadata: object };

const hash = (letter: string) => letter.repeat(32);
const file = (name: string, letter: string, source: string, isAsync = true): File => ({
  type: 'js',
  filename: `${name}-${hash(letter)}.js`,
  source,
  metadata: { isAsync, modulePaths: [] },
});
const module = (id: number, needs: number[], code = '') => `__d(function(){${code}},${id},${JSON.stringify(needs)});`;

/** A release of five screens that share a module; what one of them does differs. */
async function release(code: string, letter: string) {
  const screens = [1, 2, 3, 4].map(id => file('screens', String(id), module(id, [9])));
  const artifacts = [
    file('__common', 'c', module(9, []), false),
    ...screens,
    file('screens', letter, module(5, [9], code)),
  ];
  const options = { transformOptions: { platform: 'web', minify: true } };
  const output = await serializeWith(async () => ({ artifacts }))(undefined, undefined, options);
  return new Map(output.artifacts.map(({ filename, source }: File) => [filename, source]));
}

test('a file whose content changes between two releases gets another name: browsers keep the old one for good', async () => {
  const before = await release('old()', 'a');
  const after = await release('next()', 'b');
  const kept = [...after].filter(([name]) => before.has(name));
  expect(kept).toHaveLength(6); // all but the one screen
  for (const [name, source] of kept) expect(source).toBe(before.get(name));
});
