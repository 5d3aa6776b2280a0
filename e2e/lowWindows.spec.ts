import { expect, press, test } from './support';

const sizes = ['844x390', '320x568', '1366x625'] as const;

for (const size of sizes) {
  test(`at ${size}, a game leaves its list the window, and its sheets show what they ask for`, async ({ open }) => {
    const page = await open({ player: { role: 'ADMIN' }, route: 'LuckyStrikeMain', size });
    const winners = page.getByText(/^Five Minute Round · #/);
    await expect(winners).toHaveCount(10);
    const room = await winners.first().evaluate(row => {
      let list = row as Element;
      while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
      return list.clientHeight / innerHeight;
    });
    expect(room).toBeGreaterThan(0.9);
    await page.mouse.move(page.viewportSize()!.width / 2, 300);
    await page.mouse.wheel(0, 100_000);
    await expect(winners.last()).toBeInViewport({ ratio: 1 });

    await page.evaluate(() => openScreen('TokenTellerMain'));
    await page.getByRole('button', { name: 'Predict Price' }).nth(1).click();
    await expect(page.getByLabel('Amount')).toBeInViewport({ ratio: 1 });
    await page.keyboard.press('Escape');

    await page.evaluate(() => openScreen('AdminReverification'));
    await page.getByLabel('Account Link').fill('a.rather.long.name.of.somebody');
    await press(page, 'Send');
    const sheet = page.getByRole('dialog');
    await expect(sheet.getByText(/^Take a look at the social account/)).toBeInViewport({ ratio: 1 });
    await expect(sheet.getByRole('link', { name: 'a.rather.long.name.of.somebody' })).toBeInViewport({ ratio: 1 });
  });
}

test('a phone on its side has room for the page, not for banners and pictures', async ({ open }) => {
  const page = await open({ player: { duels: ['MysteriousLikes', 'NftRoyale'] } });
  const banner = page.getByText('Continue Playing!');
  await expect(banner).toBeVisible();
  await page.setViewportSize({ width: 844, height: 390 });
  await expect(banner).toBeHidden();

  await page.evaluate(() => openScreen('HowMysteryLikesWork'));
  await expect(page.getByText(/^Each game round has 3 games/)).toBeInViewport({ ratio: 1 });
});
