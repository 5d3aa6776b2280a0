import type { User } from '@/api/types';
import { writeMail } from '@/platform/mail';
import { mailLink } from '@/utils/mailLink';
import { sendSupportMail } from './supportMail';

jest.mock('@/platform/mail', () => ({ writeMail: jest.fn(async () => 'sent') }));
jest.mock('@/platform/deviceId', () => ({ getDeviceId: async () => null }));
jest.mock('@/utils/device', () => ({ getFullDeviceName: () => 'Phone & more', osName: 'iOS' }));

const user = { email: 'ann@example.com', walletAddress: '0xA', mainPet: { id: '7' } } as User;

async function write(to: string, from = user) {
  await sendSupportMail(to, from);
  return jest.mocked(writeMail).mock.lastCall![0];
}

/** As support checks it, without the wrapping of 32 bits on the way. */
function sign(text: string) {
  let hash = 17n;
  for (const { length, [length - 1]: unit } of [...Array(text.length)].map((_, index) => [text.charCodeAt(index)]))
    hash = hash * 31n + BigInt(unit!);
  return String(BigInt.asIntN(32, hash));
}

test('the mail tells all that support needs, and its signature covers every character', async () => {
  const { body = '', copy } = await write('help@example.com');
  const lines = body.split('\n');
  expect(lines.slice(0, 5)).toEqual(Array(5).fill(''));
  expect(lines.slice(8, 13)).toEqual([
    'Wallet: 0xA',
    'Device ID: -',
    'Device Model: Phone & more',
    'Device OS: iOS',
    'Main Pet ID: 7',
  ]);
  const [covered, signature] = body.split('Signature: ');
  expect(signature).toBe(`${sign(covered!)}\n`);
  expect(copy).toBe('ann@example.com');
});

test('who writes from the address of support gets no copy', async () => {
  expect((await write(user.email!)).copy).toBeUndefined();
});

test('a mail link carries the text unchanged', async () => {
  const mail = await write('help@example.com');
  const link = new URL(mailLink(mail));
  expect(link.pathname).toBe(mail.to);
  expect(link.search).not.toContain('+');
  expect(Object.fromEntries(link.searchParams)).toEqual({
    cc: mail.copy,
    subject: 'Support Request',
    body: mail.body?.replaceAll('\n', '\r\n'),
  });
});
