import type { Page } from '@playwright/test';
import { expect, press, test } from './support';

/** Lets the browser find a player who takes ten steps of 5 m a second. */
const walkAround = (page: Page) =>
  page.evaluate(() => {
    let metres = 0;
    const find = (tell: PositionCallback) => {
      metres += 5;
      const coords = { latitude: metres / 110_574, longitude: 0, speed: 3 };
      tell({ coords, timestamp: Date.now() } as GeolocationPosition);
    };
    Object.assign(navigator.geolocation, {
      getCurrentPosition: find,
      watchPosition: (tell: PositionCallback) => setInterval(() => find(tell), 100),
      clearWatch: (id: number) => clearInterval(id),
    });
  });

async function startWalking(page: Page) {
  await walkAround(page);
  await press(page, 'Start Walking');
  await expect(page.getByText('Prepare to Walk')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await press(page, 'Tap to Skip');
  await expect(page.getByText('Walking', { exact: true })).toBeVisible();
}

const size = 'android';
const route = 'MoveToEarnWelcome' as const;
const email = 'walker@example.com';

for (const [what, fault] of [
  ['once', undefined],
  ['once when the answer to its report is lost', { answer: 'lose' }],
  ['once when its report was refused', { code: 'INTERNAL_SERVER_ERROR' }],
] as const) {
  test(`a walk that the player ends is credited ${what}`, async ({ open, control }) => {
    const page = await open({ player: { email, energy: 0 }, size, route });
    await startWalking(page);
    if (fault) await control.fail({ operation: 'MarkMoveTaskDone', times: 1, ...fault });
    await expect(page.getByText(/^0\.[1-9]\d \/ 2 km$/)).toBeVisible();
    await press(page, 'Finish Walk');
    await press(page, 'Yes, Leave');
    await expect(page.getByText('Walking Task Completed')).toBeVisible();
    const { energy } = await control.setPlayer({ email });
    await expect(page.getByText(`${energy} / 25 Energy Collected`)).toBeVisible();
  });
}

test('a walk ends by itself with the whole distance, and is the only one of the day', async ({ open, control }) => {
  await control.setWalks({ maxDistanceMeters: 100 });
  const page = await open({ player: { energy: 0 }, size, route });
  await startWalking(page);
  await expect(page.getByText('Walking Task Completed')).toBeVisible();
  const shown = page.getByRole('main'); // the former screen is still leaving
  await expect(shown.getByText('0.10 / 0.1 km')).toBeVisible();
  await press(page, 'View More Tasks');
  await expect(shown.getByText('25 / 25 Energy Collected')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Open Walking Task' })).toHaveCount(0);

  await page.evaluate(name => openScreen(name), route);
  await press(page, 'Start Walking');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await expect(page.getByText('Task is expired, please try again')).toBeVisible();
});

/** Puts the phone away, or takes it out again. */
const show = (page: Page, isShown: boolean) =>
  page.evaluate(
    state => {
      Object.defineProperties(document, {
        visibilityState: { value: state, configurable: true },
        hidden: { value: state === 'hidden', configurable: true },
      });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isShown ? 'visible' : 'hidden',
  );

test('a walk that is put away while it begins stands still, and says so', async ({ open, control }) => {
  const page = await open({ player: {}, size, route });
  await walkAround(page);
  await page.clock.install();
  await control.fail({ operation: 'CreateMoveTask', delay: 2000 });
  await press(page, 'Start Walking');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await show(page, false);
  await expect(page.getByText('Paused', { exact: true })).toBeVisible();
  await expect(page.getByText('0.00 / 2 km')).toBeVisible();
  await page.clock.fastForward(600_000);
  await expect(page.getByRole('timer').last()).toHaveText('00:30:00');
  await show(page, true);
  await expect(page.getByText('Your walk was paused')).toBeVisible();
  await expect(page.getByText('Walking', { exact: true })).toBeVisible();
});

test('a walk that a reload has cut off goes on where it was', async ({ open }) => {
  const page = await open({ player: {}, size, route });
  await startWalking(page);
  const walked = page.getByText(/^\d\.\d\d \/ 2 km$/);
  await expect(page.getByText(/^0\.[1-9]\d \/ 2 km$/)).toBeVisible();
  await press(page, 'Pause');
  const before = await walked.textContent();
  await page.reload();
  await page.evaluate(name => openScreen(name), route);
  await walkAround(page);
  await page.evaluate(() => (navigator.geolocation.watchPosition = () => 0)); // the player stands
  await press(page, 'Start Walking');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await press(page, 'Tap to Skip');
  await expect(walked).toHaveText(before!);
});

test('one window walks at a time, and the other says so until that walk has ended', async ({ open }) => {
  const page = await open({ player: {}, size, route });
  await startWalking(page);
  const other = await page.context().newPage();
  await other.goto('/');
  const begin = async () => {
    await other.evaluate(() => openScreen('MoveToEarnProgress', { permissions: { pedometer: true } }));
    await other.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  };
  await begin();
  await expect(other.getByText('Your walk goes on in another window')).toBeVisible();
  await expect(other.getByText('Walking Your Pet')).toHaveCount(0);
  await page.close();
  await begin();
  await expect(other.getByText(/^0\.\d\d \/ 2 km$/)).toBeVisible();
});

test('a start that takes long can be left, or waited for', async ({ open, control }) => {
  const page = await open({ player: {}, size, route });
  await walkAround(page);
  await control.fail({ operation: 'MoveTaskConfig', answer: 'hang', times: 1 });
  await press(page, 'Start Walking');
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await press(page, 'Tap to Skip');
  await press(page, 'Finish Walk');
  await press(page, 'Exit');
  await expect(page.getByText('Walking Your Pet')).toHaveCount(0);

  await control.fail({ operation: 'MoveTaskConfig', delay: 3000, times: 1 });
  await page.evaluate(() => openScreen('MoveToEarnProgress', { permissions: { pedometer: true } }));
  await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  await press(page, 'Tap to Skip');
  await expect(page.getByText('Walking', { exact: true })).toBeVisible();
  await expect(page.getByRole('timer').last()).toHaveText(/^00:(30:00|29:5\d)$/);
});

test('what leads away from a walk asks first, each time', async ({ open }) => {
  const page = await open({ player: {}, size, route });
  await startWalking(page);
  for (const answer of ['Cancel', 'Cancel', 'Exit']) {
    await page.evaluate(() => void openScreen('Main')); // as a tapped notification does
    await expect(page.getByText('Do you Want to Exit?')).toBeVisible();
    await press(page, answer);
    await expect(page.getByText('Do you Want to Exit?')).toHaveCount(0);
  }
  await expect(page.getByText('Walking Your Pet')).toHaveCount(0);
});

test('a desktop browser takes no walk', async ({ open }) => {
  const page = await open({ player: {}, size: 'desktop', route });
  await press(page, 'Start Walking');
  await expect(page.getByText('Geolocation Not Available')).toBeVisible();
});

test("who gives away only a rough position is told before the day's walk begins", async ({ open, control }) => {
  const page = await open({ player: {}, size, route });
  await page.evaluate(() => {
    navigator.geolocation.getCurrentPosition = tell =>
      tell({ coords: { accuracy: 2000, speed: null } } as unknown as GeolocationPosition);
  });
  await press(page, 'Start Walking');
  await expect(page.getByText('Only a Rough Location')).toBeVisible();
  expect(await control.requests({ operation: 'CreateMoveTask' })).toHaveLength(0);
});

test('a walk that fails to begin says so, and begins when the server has recovered', async ({ open, control }) => {
  test.slow();
  await control.fail({ operation: 'MoveTaskConfig', status: 500 });
  const page = await open({ player: {} });
  const begin = async () => {
    await page.evaluate(() => openScreen('MoveToEarnProgress', { permissions: { pedometer: true } }));
    await page.getByRole('dialog').getByRole('button', { name: 'Start Walking' }).click();
  };
  await begin();
  await expect(page.getByText('Unknown error')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Walking Your Pet')).toHaveCount(0);
  await control.mend();
  await begin();
  await expect(page.getByText('Stopped', { exact: true })).toBeVisible();
});
