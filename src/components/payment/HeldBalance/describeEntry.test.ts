/*
 * Checks how history entries are described and what commission they carry, using whole-coin
 * amounts that a helper turns into wei. The cases cover both balances, waiting payouts, partly
 * locked rewards and types without texts.
 */
import { valueToWei } from '@/utils/amounts';
import { describeEntry, readCommission } from './describeEntry';

/**
 * Passing '0' still sets unlockedWei, since a non-empty string is truthy, and that makes the
 * status UNLOCK; leaving it out gives CONFIRMED.
 */
const entry = (type: string, amount: string, unlocked?: string) => ({
  id: '',
  type,
  amountWei: valueToWei(amount),
  createdAt: '',
  unlockedWei: unlocked && valueToWei(unlocked),
});

// Only rewards get a plus sign, and not while unlocking. 3.339 is cut to 3.33, not rounded.
// Spending is 'primary', but a finished payout is 'completed'.
test.each([
  ['gaming', entry('Deposit', '1500'), false, 'CONFIRMED', '1.5K', 'completed'],
  ['gaming', entry('Withdraw', '-10'), false, 'CONFIRMED', '-10', 'completed'],
  ['gaming', entry('Withdraw', '-10'), true, 'PENDING', '-10', 'warning'],
  ['gaming', entry('LuckyStrikeGamePayment', '-10'), false, 'CONFIRMED', '-10', 'primary'],
  ['rewards', entry('ReferralReward', '3.339'), false, 'CONFIRMED', '+3.33', 'completed'],
  ['rewards', entry('Claim', '-20'), true, 'PENDING', '-20', 'warning'],
  ['rewards', entry('PetHealUpPayment', '-5'), false, 'CONFIRMED', '-5', 'primary'],
  ['rewards', entry('GameIterationReward', '30', '0'), false, 'UNLOCK', '30', 'completed'],
] as const)('%s: %p (waits: %p)', (kind, item, isPending, status, value, tone) => {
  expect(describeEntry(kind, item, isPending)).toMatchObject({ status, value, tone });
});

test('a type that is new to the client is called "Other"', () => {
  const texts = { title: 'wallet.transactions.reward.UNKNOWN.name', text: 'wallet.transactions.reward.UNKNOWN.text' };
  expect(describeEntry('gaming', entry('Novelty', '1'), false)).toMatchObject(texts);
  expect(describeEntry('rewards', entry('Novelty', '1'), false)).toMatchObject(texts);
});

test.each([
  [entry('Withdraw', '-100'), 2.5, '2.5'],
  [entry('MysteryLikesGameWin', '2.13'), 50, '1.065'], // floating point says 1.0649999999999999
  [entry('Withdraw', '-100'), 0, undefined],
  [entry('Deposit', '100'), 5, undefined],
])('the commission of %p at %p %% is %p', (item, percent, commission) => {
  expect(readCommission(item, percent)).toBe(commission);
});
