// npm run check: types, texts, rules, format and React Compiler side by side, so that one run names every mistake.
import { spawn } from 'node:child_process';

/** Answers whether all is well, and prints what isn't. */
function passes(command) {
  const step = spawn(command, { shell: true, env: { FORCE_COLOR: process.stdout.isTTY ? '1' : '0', ...process.env } });
  let told = '';
  for (const stream of [step.stdout, step.stderr]) stream.on('data', text => (told += text));
  return new Promise(resolve => {
    step.on('close', status => {
      if (status) process.stdout.write(told);
      resolve(status === 0);
    });
  });
}

const tsc = 'node node_modules/ts7/bin/tsc --noEmit';
const rules = [
  'gql.tada check --level error',
  `${tsc} && ${tsc} -p sandbox`, // which reads the sources, too
  'oxlint -c oxlint.config.mjs',
  'oxfmt --check',
  'node scripts/compile.mjs',
];
// The types of the documents come first: all the others read them.
const results = (await passes('gql.tada generate-output')) ? await Promise.all(rules.map(passes)) : [false];
process.exitCode = results.every(Boolean) ? 0 : 1;
