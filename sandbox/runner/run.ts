import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

type Options = {
  env?: Record<string, string>;
  /** Receives what the program prints. */
  onOutput?: (text: string) => void;
  /** Receives its warnings and errors, which are shown otherwise. */
  onError?: (text: string) => void;
};

/** Starts a program that ends with this process, however that ends. */
export function run(command: string[], { env, onOutput, onError }: Options = {}) {
  const child = spawn(process.execPath, [join(__dirname, 'keeper.mjs'), ...command], {
    stdio: ['pipe', 'pipe', onError ? 'pipe' : 'inherit'],
    env: { ...process.env, ...env },
  });
  child.stdout?.on('data', part => onOutput?.(String(part)));
  child.stderr?.on('data', part => onError?.(String(part)));
  const ended = once(child, 'exit').then(([code]) => code as number);
  return {
    ended,
    stop() {
      child.stdin?.end();
      return ended;
    },
  };
}
