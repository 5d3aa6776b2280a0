// Runs React Compiler over the sources, as the build does: what it refuses can't be built. Takes only the files that
// have changed since it last found nothing.
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { transformFileSync } from '@babel/core';

const options = {
  configFile: false,
  babelrc: false,
  code: false,
  parserOpts: { plugins: ['typescript', 'jsx'] },
  plugins: [['babel-plugin-react-compiler', { panicThreshold: 'all_errors' }]],
};

const mark = '.cache/compiled';
const changedAt = file => statSync(file).ctimeMs;
const begunAt = Date.now();
const last = existsSync(mark) ? Number(readFileSync(mark, 'utf8')) : 0;
const isKnown = file => changedAt(file) < last && changedAt('package-lock.json') < last;
const sources = readdirSync('src', { recursive: true }).filter(file => /(?<!\.test|\.d)\.tsx?$/.test(file));
for (const file of sources.map(name => join('src', name))) {
  if (isKnown(file)) continue;
  try {
    transformFileSync(file, options);
  } catch (refusal) {
    console.error(`React Compiler refuses ${file}. ${refusal.message}`);
    process.exitCode = 1;
  }
}
if (!process.exitCode) {
  mkdirSync('.cache', { recursive: true });
  writeFileSync(mark, String(begunAt));
}
