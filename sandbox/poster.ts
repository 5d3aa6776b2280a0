/** npm run poster: takes the picture of the game that stands in the README. */
import { join } from 'node:path';
import { GET_PETS } from '../src/api/documents/pets';
import { look } from './look';
import type { PageOptions } from './runner/browser';

const player = {
  username: 'Robin',
  energy: 640,
  gaming: 1250,
  rewards: 3400,
  pets: [
    { name: 'Biscuit', rank: 'legendary', level: 7, experience: 150 },
    { name: 'Shadow', rank: 'rare', level: 4 },
    { name: 'Luna', health: 35 },
  ],
} satisfies PageOptions['player'];

const screens: PageOptions[] = [
  { route: 'Home', theme: 'light' },
  { route: 'CollectionDetailedPet', theme: 'light', params: async ask => ({ pet: (await ask(GET_PETS)).pets[0] }) },
  { route: 'QuantumSpinMain', theme: 'dark' },
  { route: 'WalletCoinsMain', theme: 'dark' },
];

void look(async ({ open }) => {
  const pictures: string[] = [];
  for (const screen of screens) {
    const page = await open({ player, ...screen });
    await page.waitForTimeout(2000);
    await page.keyboard.press('Escape'); // the tip for newcomers
    await page.waitForTimeout(1000);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  const page = await open({ size: '1720x904' });
  await page.setContent(`
    <body style="margin: 0; padding: 30px; display: flex; gap: 33px; background: #bde8f7">
      ${pictures.map(data => `<img src="data:image/png;base64,${data}" style="border-radius: 32px" />`).join('')}
    </body>`);
  await page.screenshot({ path: join(__dirname, '../docs/game.jpg'), type: 'jpeg', quality: 85 });
});
