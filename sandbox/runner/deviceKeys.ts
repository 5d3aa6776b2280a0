import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { ModuleKind, ScriptTarget, transpileModule } from 'typescript';
import type { Control } from '../server/control';

type Session = Awaited<ReturnType<Control['signIn']>>;

/** What a player's device keeps secret: the session, and the keys of the wallet if it holds them. */
export function secretsOf({ token, player, wallet }: Session, hasKeys = true) {
  const keys = { [`WALLET_KEY${player.id}`]: wallet.privateKey, [`WALLET_KEY-mnemonic-${player.id}`]: wallet.phrase };
  return { ACCESS_TOKEN: token, ...(hasKeys && player.walletAddress && keys) };
}

/** Where a device notes that it has introduced a player to staking, over a screen that most tests want for themselves. */
export const introductionOf = (player: { id: string }) => `useStakingStartInfo.showModal-${player.id}`;

const store = join(__dirname, '../../src/platform/secureStore.web.ts');
const compilerOptions = { module: ModuleKind.ESNext, target: ScriptTarget.ES2022 };

/** Puts texts into the page's secure storage, with the client's own code: only that can encrypt them. */
export async function storeSecrets(page: Page, secrets: Record<string, string>) {
  const code = transpileModule(await readFile(store, 'utf8'), { compilerOptions }).outputText;
  const blank = '**/blank';
  await page.route(blank, route => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('/blank');
  await page.evaluate(
    async ([source, entries]) => {
      const url = URL.createObjectURL(new Blob([source], { type: 'text/javascript' }));
      const { secureStore } = (await import(url)) as typeof import('../../src/platform/secureStore.web');
      for (const [name, text] of Object.entries(entries)) await secureStore.set(name, text);
    },
    [code, secrets] as const,
  );
  await page.unroute(blank);
}
