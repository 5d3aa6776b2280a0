import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { JsonFragment } from 'ethers';

type Compiled = {
  abi: JsonFragment[];
  bytecode: string;
};

type Output = {
  errors?: { severity: string; formattedMessage: string }[];
  contracts: Record<string, Record<string, { abi: JsonFragment[]; evm: { bytecode: { object: string } } }>>;
};

const root = join(__dirname, '../..');
const folder = join(__dirname, 'contracts');
const versions = ['solc', '@openzeppelin/contracts'].map(name =>
  readFileSync(join(root, 'node_modules', name, 'package.json'), 'utf8'),
);

/** All contracts of the folder by name, compiled anew only when something changed. */
export async function compileContracts(): Promise<Record<string, Compiled>> {
  const sources = Object.fromEntries(
    readdirSync(folder).map(name => [name, { content: readFileSync(join(folder, name), 'utf8') }]),
  );
  const hash = createHash('sha1').update(JSON.stringify([versions, settings, sources]));
  const cached = join(root, '.cache', `contracts-${hash.digest('hex').slice(0, 12)}.json`);
  if (existsSync(cached)) return JSON.parse(readFileSync(cached, 'utf8'));

  const compiled = await compile(sources);
  mkdirSync(join(root, '.cache'), { recursive: true });
  // Another start may be writing the same file.
  writeFileSync(`${cached}.${process.pid}`, JSON.stringify(compiled));
  renameSync(`${cached}.${process.pid}`, cached);
  return compiled;
}

const settings = {
  evmVersion: 'cancun',
  optimizer: { enabled: true },
  outputSelection: { '*': { '*': ['abi', 'evm.bytecode.object'] } },
};

async function compile(sources: Record<string, { content: string }>) {
  const { default: solc } = await import('solc');
  const readImport = (path: string) => ({ contents: readFileSync(join(root, 'node_modules', path), 'utf8') });
  const input = JSON.stringify({ language: 'Solidity', sources, settings });
  const output = JSON.parse(solc.compile(input, { import: readImport })) as Output;
  const errors = (output.errors ?? []).filter(error => error.severity === 'error');
  if (errors.length) throw new Error(errors.map(error => error.formattedMessage).join('\n'));
  return Object.fromEntries(
    Object.keys(sources).flatMap(file =>
      Object.entries(output.contracts[file] ?? {}).map(([name, { abi, evm }]) => [
        name,
        { abi, bytecode: `0x${evm.bytecode.object}` },
      ]),
    ),
  );
}
