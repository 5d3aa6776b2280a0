import { expect, test } from './support';

test('a first start asks for the configuration only, and goes on when the server is back', async ({
  open,
  control,
}) => {
  await control.fail({ operation: 'Config', status: 500, times: 1 });
  const page = await open();
  await expect.poll(async () => (await control.requests({})).length).toBe(1);
  await expect(page.getByRole('button').first()).toBeVisible();

  const [refused, answered, ...others] = await control.requests({});
  expect([refused!, answered!].map(({ operation, headers }) => [operation, headers.authorization])).toEqual([
    ['Config', ''],
    ['Config', ''],
  ]);
  expect(answered!.at - refused!.at).toBeGreaterThan(4900);
  expect(others).toEqual([]);
});

test('a session outlives the page in encrypted storage, and ends when any query is refused', async ({
  open,
  control,
}) => {
  const page = await open({ player: {} });
  const sent = async (operation: string) =>
    (await control.requests({ operation })).map(({ headers }) => headers.authorization);
  await expect.poll(() => sent('Me')).toHaveLength(1);
  const [authorization] = await sent('Me');
  expect(authorization).toMatch(/^Bearer ./);
  await expect
    .poll(() => page.evaluate(() => JSON.stringify(localStorage)))
    .not.toContain(authorization!.replace('Bearer ', ''));

  await control.fail({ operation: 'Config', code: 'UNAUTHENTICATED', times: 1 });
  await control.fail({ operation: 'Me', delay: 2000 });
  await page.reload();
  await expect.poll(() => sent('Config')).toEqual([authorization, authorization, '']);
  expect(await sent('Me')).toEqual([authorization, authorization]);

  // The player's own answer comes now, too late.
  await page.waitForTimeout(2000);
  await page.reload();
  await expect.poll(() => sent('Config')).toEqual([authorization, authorization, '', '']);
  await expect(page.getByRole('button').first()).toBeVisible();
  expect(await sent('Me')).toHaveLength(2);
});
