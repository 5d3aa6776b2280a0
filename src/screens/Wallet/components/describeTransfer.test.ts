/*
 * Checks the sign, the amount and the tone for combinations of type, status and receiver.
 */
import { describeTransfer } from './describeTransfer';

/**
 * Mixed case, so the swap to its lower-case form proves that case doesn't matter.
 */
const own = '0xAbCd';
/**
 * BigInt refuses fractions, hence the detour: 1.5 becomes 150000, times 10^13.
 */
const ether = (amount: number) => String(BigInt(amount * 1e5) * 10n ** 13n);

test.each([
  ['DEPOSIT', 'CONFIRMED', 5, own, '+5', 'accent'],
  ['DEPOSIT', 'FAILED', 5, own, '+5', 'accent'],
  ['DEPOSIT', 'CONFIRMED', 0.00001, own, '0', 'accent'],
  ['SWAP', 'CONFIRMED', 5, own.toLowerCase(), '+5', 'accent'],
  ['SWAP', 'FAILED', 5, '0x1', '-5', 'primary'],
  ['WITHDRAW', 'CONFIRMED', 1.5, '0x1', '-1.5', 'primary'],
  ['WITHDRAW', 'FAILED', 1.5, '0x1', '-1.5', 'critical'],
  ['NFT_PAYMENT', 'CONFIRMED', 0, '0x1', '0', 'primary'],
  ['UNKNOWN', 'CONFIRMED', 7, '0x1', '-0.0003', 'primary'],
])('%s, %s, of %d to %s reads %s in %s', (type, status, amount, to, value, tone) => {
  // The cost is 0.00031, which the UNKNOWN row expects instead of its 7.
  const transfer = { type, status, to, value: ether(amount), txCost: '310000000000000' };
  expect(describeTransfer(transfer as Parameters<typeof describeTransfer>[0], own)).toEqual({ value, tone });
});
