import type { Page } from '@playwright/test';
import type { PageOptions } from '../sandbox/runner/browser';
import type { Fault } from '../sandbox/server/faults';
import { expect, press, test } from './support';

/** A screen that can't do without a request, and what shows once that was answered. */
type Row = {
  fault: Fault;
  /** Where the player starts: the screen itself, as a rule. */
  start?: PageOptions;
  /** The way on from there. */
  visit?: (page: Page) => Promise<void>;
  shows: (page: Page) => ReturnType<Page['getByText']>;
};

/** Whose pets the rows know by name. */
const pets = [
  { name: 'Miso', health: 35 },
  { name: 'Bo', health: 60 },
];

/** Lets the request of each screen fail: the screen says so, and shows everything once the server has recovered. */
export function testLoading(screens: Record<string, Row>) {
  for (const [screen, { fault, start, visit, shows }] of Object.entries(screens)) {
    test(`${screen}: a failure says so, and ends when the server has recovered`, async ({ open, control }) => {
      test.slow();
      await control.fail(fault);
      const page = await open({ player: { pets }, path: '/CollectionMain', ...start });
      await visit?.(page);
      await expect(page.getByRole('alert').getByText('Something goes wrong :(')).toBeVisible();
      await expect(shows(page)).toHaveCount(0);
      await expect(page.getByRole('main').getByText('Loading..')).toHaveCount(0);

      await control.mend();
      // It may have come by itself meanwhile.
      const again = page.getByRole('button', { name: 'Try Again', exact: true });
      await again.click({ timeout: 10_000 }).catch(() => {});
      await expect(shows(page)).toBeVisible();
      await expect(page.getByRole('alert')).toHaveCount(0);
    });
  }
}

/** A press that asks the server, and what shows once that was answered. */
type Step = {
  operation: string;
  start: PageOptions;
  /** The way to what is pressed, each time. */
  visit?: (page: Page) => Promise<void>;
  button: string;
  /** Tells of the failure. */
  says?: string;
  shows: Row['shows'];
};

/** Lets the request behind each press hang, and then fail: the screen says so, and the next press counts. */
export function testRetries(steps: Record<string, Step>) {
  for (const [step, { operation, start, visit, button, says = 'Unknown error', shows }] of Object.entries(steps)) {
    test(`${step}: a failure says so, also one that takes long, and the next press counts`, async ({
      open,
      control,
    }) => {
      test.slow();
      const page = await open(start);
      await page.clock.install();
      const go = async () => {
        await visit?.(page);
        await press(page, button);
      };
      for (const fault of [{ answer: 'hang' }, { status: 500 }] as const) {
        await control.fail({ operation, ...fault });
        await go();
        await expect.poll(async () => (await control.requests({ operation })).length).toBe('status' in fault ? 2 : 1);
        if ('answer' in fault) await page.clock.fastForward(30_000);
        await expect(page.getByText(says).last()).toBeVisible();
        await control.mend();
        await page.clock.fastForward(3000); // the toast goes
        await expect(page.getByText('Unknown error')).toHaveCount(0);
      }
      await go();
      await expect(shows(page)).toBeVisible();
    });
  }
}
