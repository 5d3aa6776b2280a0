import type { Page, Request } from '@playwright/test';
import { asPlayer } from '../sandbox/server/ask';
import { GET_MARKETPLACE_NFT_DETAILS, GET_MARKETPLACE_PROFILE } from '../src/api/documents/market';
import { testLoading } from './storm';
import { expect, isSent, isTransaction, passDoubleTap, test } from './support';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).click();
const offers = (page: Page) => page.getByRole('main').getByRole('button', { name: /ZLV$/ });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });
const seller = {
  email: 'sam@example.com',
  username: 'Sam',
  coins: { BNB: 1 },
  pets: [{ name: 'Zorro', rank: 'epic' }],
};
const buyer = { email: 'ann@example.com', coins: { BNB: 1, ZLV: 50 }, pets: [] };

/** Leads the seller from the marketplace to the price of the only pet. */
async function startSale(page: Page) {
  await press(page, 'Create New Order');
  await press(page, 'Continue');
  await page.getByRole('radio', { name: 'Zorro' }).click();
  await press(page, 'Continue');
}

/** Asks 7 ZLV for it. */
async function offer(page: Page) {
  await startSale(page);
  await page.getByRole('textbox').fill('7');
  await press(page, 'Continue');
  await press(page, 'Confirm');
}

test('offers are found by filters and a word, and stay where the player was', async ({ open }) => {
  const page = await open({ player: buyer, route: 'MarketPlaceActiveOrders' });
  await expect(offers(page).first()).toBeVisible();
  await press(page, 'Filters');
  await press(page, 'Type of NFT');
  await page.getByRole('checkbox', { name: 'From Photo' }).click();
  await press(page, 'Sorted By');
  await page.getByRole('checkbox', { name: 'From Lowest Price' }).click();
  await press(page, 'Apply');
  await expect(page.getByRole('button', { name: 'Filters 2' })).toBeVisible();
  await expect(offers(page)).toHaveCount(12);
  const prices = (await offers(page).allInnerTexts()).map(text => Number(text.split('\n').at(-1)));
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
  await press(page, 'Clear: From Photo');
  await press(page, 'Clear: From Lowest Price');

  const field = page.getByRole('textbox', { name: /^Search/ });
  await field.fill('zz-z');
  await expect(field).toHaveValue('');
  await field.fill('zzz');
  await field.press('Enter');
  await expect(page.getByText('No Results Found')).toBeVisible();
  await press(page, 'Clear');
  await press(page, 'Load More');
  const last = offers(page).last();
  await expect(page.getByRole('button', { name: 'Load More' })).toHaveCount(0);
  await last.scrollIntoViewIfNeeded();
  const name = (await last.getAttribute('aria-label')) ?? '';
  await last.click();
  await expect(page.getByRole('button', { name: /^Buy for/ })).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', { name, exact: true }).last()).toBeInViewport();
});

test('a card that is being read stays where it is when others list and buy pets', async ({ open }) => {
  test.slow();
  const page = await open({ player: buyer, route: 'MarketPlaceActiveOrders' });
  await press(page, 'Load More');
  await expect(page.getByRole('button', { name: 'Load More' })).toHaveCount(0);
  const card = offers(page).nth(32);
  await card.hover();
  const name = (await card.getAttribute('aria-label'))!;
  const place = await card.boundingBox();

  const shop = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  await offer(shop);
  await expect(heading(shop, 'NFT Listed on the Marketplace')).toBeVisible({ timeout: 40_000 });
  const isReload = (request: Request) => !!request.postData()?.includes('marketplaceFilteredActiveOrders');
  const comeBack = async () => {
    await card.click();
    await expect(page.getByRole('button', { name: /^Buy for/ })).toBeVisible();
    const reloaded = page.waitForResponse(response => isReload(response.request()));
    await press(page, 'Back');
    await reloaded;
    await page.waitForTimeout(500);
    await expect(card).toHaveAccessibleName(name);
    expect(await card.boundingBox()).toEqual(place);
  };
  await comeBack();
  await page.route('**/graphql', async route => {
    if (!isReload(route.request())) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    json.data.marketplaceFilteredActiveOrders.items.splice(1, 3);
    return route.fulfill({ response, json });
  });
  await comeBack();

  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -100_000);
  await expect(offers(page).first()).toHaveAccessibleName('Zorro, 7 ZLV');
});

test('a pet goes from its seller to who buys it, for what both have read', async ({ open, control }) => {
  test.slow();
  await control.setConfig({ marketplaceTransactionFeePercentage: 2.5 });
  const shop = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  await startSale(shop);
  await shop.getByRole('textbox').fill('7');
  await control.fail({ operation: 'marketplaceCreateOrder', answer: 'lose', times: 1 });
  shop.once('request', async function loseNext(request) {
    if (!request.postData()?.includes('marketplaceCreateOrder')) shop.once('request', loseNext);
    else await control.fail({ operation: 'MarketplaceProfile', answer: 'drop', times: 1 });
  });
  await press(shop, 'Continue');
  await expect(shop.getByText('0.175 ZLV')).toBeVisible();
  await expect(shop.getByText('6.825 ZLV')).toBeVisible();
  await press(shop, 'Confirm');
  await expect(heading(shop, 'NFT Listed on the Marketplace')).toBeVisible({ timeout: 40_000 });

  const page = await open({ player: buyer, route: 'MarketPlaceActiveOrders' });
  await page.getByRole('button', { name: /^Zorro/ }).click();
  await expect(page.getByRole('main').getByText('Sam')).toBeVisible();
  await press(page, 'Buy for 7 ZLV');
  await press(page, 'Continue');
  await expect(heading(page, 'Verify Transaction')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await expect(heading(page, 'New NFT Joined the Family!')).toBeVisible({ timeout: 40_000 });
  await press(page, 'Continue Shopping');
  await expect(offers(page).first()).toBeVisible();
  await expect(page.getByRole('button', { name: /^Zorro/ })).toHaveCount(0);
  await page.getByRole('tab', { name: 'Collection' }).click();
  await expect(page.getByRole('button', { name: 'Zorro' })).toBeVisible();
});

/** A double tap on a busy phone, which learns of the second when the next dialog stands, with a button beneath. */
async function tapTwice(page: Page, name: string, beneath: string) {
  const devtools = await page.context().newCDPSession(page);
  const tap = async (button: string, timestamp: number) => {
    const target = page.getByRole('button', { name: button, exact: true });
    await target.click({ trial: true });
    const { x, y, width, height } = (await target.boundingBox())!;
    const at = { x: x + width / 2, y: y + height / 2, button: 'left', clickCount: 1, timestamp } as const;
    await devtools.send('Input.dispatchMouseEvent', { ...at, type: 'mousePressed' });
    await devtools.send('Input.dispatchMouseEvent', { ...at, type: 'mouseReleased' });
  };
  const now = Date.now() / 1000;
  await tap(name, now);
  await tap(beneath, now + 0.15);
  await passDoubleTap(page);
}

test('nothing is sent for a pet that was withdrawn while its checkout was open', async ({ open, control }) => {
  test.slow();
  await control.setDelays({ blocks: 0 });
  const shop = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  await offer(shop);
  await press(shop, 'View Marketplace');

  const page = await open({ player: buyer, route: 'MarketPlaceActiveOrders' });
  await page.getByRole('button', { name: /^Zorro/ }).click();
  await press(page, 'Buy for 7 ZLV');
  await press(page, 'Continue');
  await expect(heading(page, 'Verify Transaction')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await shop.getByRole('tab', { name: 'My Profile' }).click();
  await press(shop, 'Delist the NFT: Zorro');
  await tapTwice(shop, 'Delist', 'Confirm');
  await press(shop, 'Confirm');
  await expect(heading(shop, /successfully delisted/)).toBeVisible({ timeout: 40_000 });

  let hasSent = false;
  page.on('request', request => (hasSent ||= isTransaction(request)));
  await press(page, 'Continue');
  await press(page, 'Confirm');
  await expect(page.getByText('The NFT Is Gone')).toBeVisible();
  expect(hasSent).toBe(false);
});

test('an offer whose answer is lost, and which is made late, is found and told with its price', async ({
  open,
  control,
}) => {
  test.slow();
  const page = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  // The line breaks right after the order was sent; the server needs longer.
  await page.route('**/graphql', async route => {
    const request = route.request();
    if (!request.postData()?.includes('marketplaceCreateOrder')) return route.fallback();
    const { authorization = '' } = request.headers();
    const headers = { authorization, 'content-type': 'application/json' };
    setTimeout(() => fetch(request.url(), { method: 'POST', headers, body: request.postData() }), 3000);
    return route.abort();
  });
  await offer(page);
  await expect(heading(page, 'NFT Listed on the Marketplace')).toBeVisible({ timeout: 40_000 });
  await expect(page.getByText('6.65 ZLV')).toBeVisible();
  expect(await control.requests({ operation: 'MarketplaceCreateOrder' })).toHaveLength(1);
});

test('who is a moment too late reads that the pet is sold, its seller too', async ({ open, control, url }) => {
  test.slow();
  const shop = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  await offer(shop);
  await press(shop, 'View Marketplace');
  await shop.getByRole('tab', { name: 'My Profile' }).click();
  await press(shop, 'Delist the NFT: Zorro');
  await press(shop, 'Delist');

  const startPurchase = async (email: string) => {
    const page = await open({ player: { ...buyer, email }, route: 'MarketPlaceActiveOrders' });
    await page.getByRole('button', { name: /^Zorro/ }).click();
    await press(page, 'Buy for 7 ZLV');
    await press(page, 'Continue');
    await expect(heading(page, 'Verify Transaction')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await press(page, 'Continue');
    return page;
  };
  const [first, second] = [await startPurchase('ann@example.com'), await startPurchase('bob@example.com')];
  const { token, player } = await control.signIn(seller);
  const ask = asPlayer(url, token);
  const { marketplaceProfile } = await ask(GET_MARKETPLACE_PROFILE, { walletAddress: player.walletAddress! });
  const petId = marketplaceProfile.listedOrders[0]!.pet.id;
  const { marketplaceNftDetails: before } = await ask(GET_MARKETPLACE_NFT_DETAILS, { petId });

  await press(first, 'Confirm');
  await expect(heading(first, 'New NFT Joined the Family!')).toBeVisible({ timeout: 40_000 });
  // The server hears of it late.
  await control.fail({ operation: 'MarketplaceNftDetails', value: before });
  await press(second, 'Confirm');
  await press(shop, 'Confirm');
  await shop.waitForTimeout(3000);
  await control.mend();
  await expect(shop.getByText('The NFT Is Sold')).toBeVisible({ timeout: 20_000 });
  await expect(second.getByText('The NFT Is Gone')).toBeVisible({ timeout: 40_000 });
});

test('after a reload during the first permission, the player reads that the pet still has to be listed', async ({
  open,
}) => {
  const page = await open({ player: seller, route: 'MarketPlaceActiveOrders' });
  await startSale(page);
  await page.getByRole('textbox').fill('7');
  await press(page, 'Continue');
  const sent = isSent(page);
  await press(page, 'Confirm');
  await sent;
  await page.reload();
  await expect(page.getByRole('dialog').getByText('"Zorro" still has to be listed')).toBeVisible({ timeout: 30_000 });
});

testLoading({
  'the marketplace': {
    fault: { operation: 'marketplaceFilteredActiveOrders', answer: 'drop' },
    start: { route: 'MarketPlaceActiveOrders' },
    shows: page => page.getByRole('button', { name: /ZLV$/ }).nth(3),
  },
  'the pets that can be sold': {
    fault: { operation: 'MarketplaceSaleablePets', code: 'INTERNAL_SERVER_ERROR' },
    start: { route: 'MarketPlaceSelectNft' },
    shows: page => page.getByRole('radio', { name: 'Miso' }),
  },
  "a trader's profile": {
    fault: { operation: 'MarketplaceProfile', answer: 'drop' },
    start: { route: 'MarketPlaceMyProfile' },
    shows: page => page.getByText('No Orders'),
  },
});
