import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { ModuleKind, ScriptTarget, transpileModule } from 'typescript';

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
