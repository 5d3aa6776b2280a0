import { sessionEnded } from '@/api/session';
import { refusal } from '@/api/testing';
import type { Pet } from '@/api/types';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { openRun, type RunTools } from './healingRun';

jest.mock('@/platform/secureStore');

beforeAll(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});

const payment = { token: 'VZLVP', amountWei: '10' };
const paid = { answer: { payment }, transactionResult: null };
const wrongState = refusal('PET_WRONG_STATE');
const refused = refusal('BAD_USER_INPUT');
const pet = (id: string, health: number) => ({ id, name: id, health }) as Pet;
const pricesOf = (pets: Pet[]) => pets.map(({ health }) => ({ token: 'VZLVP', amountWei: String(100 - health) }));
const three = [pet('a', 35), pet('b', 60), pet('c', 90)];

function start(pets = three) {
  const pay = jest.fn().mockResolvedValue(paid);
  const refetchPets = jest.fn().mockResolvedValue(undefined);
  const tools = { pay, refetchPets } as unknown as RunTools;
  const run = openRun(pets, pricesOf(pets));
  return {
    run,
    pay,
    refetchPets,
    feed: () => run.healAll(tools, 'initial'),
    retry: () => run.healAll(tools, 'error'),
    states: () => run.getState().entries.map(({ state }) => state),
    fed: () => pay.mock.calls.map(([{ variables }]) => [variables.petId, variables.healthPoints]),
    confirmed: () => pay.mock.calls.map(([{ option }]) => option.amountWei),
  };
}

test('pets are fed one after another, whatever becomes of one of them; a retry feeds only that one', async () => {
  const { run, pay, feed, retry, states, fed } = start();
  pay.mockResolvedValueOnce(paid).mockRejectedValueOnce(refused);
  await feed();
  expect(states()).toEqual(['finished', 'error', 'finished']);
  expect(run.getState()).toMatchObject({
    hasFailed: true,
    entries: [{ healthToRestore: 65, pet: { health: 100 } }, {}, {}],
  });
  await retry();
  expect(states()).toEqual(['finished', 'finished', 'finished']);
  expect(run.getState().hasFailed).toBe(false);
  expect(fed()).toEqual([
    ['a', 65],
    ['b', 40],
    ['c', 10],
    ['b', 40],
  ]);
});

test('each pet carries its own price, and one that has risen is confirmed anew', async () => {
  const { run, pay, feed, states, confirmed } = start();
  pay.mockResolvedValueOnce(paid).mockRejectedValueOnce(new WalletError('PRICE_RISEN'));
  await feed();
  expect(confirmed()).toEqual(['65', '40', '10']);
  expect(states()).toEqual(['finished', 'error', 'finished']);
  expect(run.getState().hasRisen).toBe(true);
});

test.each([
  ['full', [pet('a', 100)], 'finished'],
  ['still hungry', [pet('a', 50)], 'error'],
  ['gone', [], 'error'],
  ['out of sight', undefined, 'error'],
])('a pet in a wrong state that turns out to be %s', async (_, pets, state) => {
  const { pay, refetchPets, feed, retry, states, fed } = start();
  pay.mockRejectedValueOnce(wrongState);
  refetchPets.mockResolvedValueOnce(pets && { pets });
  await feed();
  expect(states()).toEqual([state, 'finished', 'finished']);
  await retry();
  expect(fed().slice(3)).toEqual(state === 'error' ? [['a', pets?.length ? 50 : 65]] : []);
});

test('a run is found again while it feeds, and ends after the pet in hand when the player signs out', async () => {
  const { run, pay, feed, states } = start();
  let answer = (_: typeof paid) => {};
  pay.mockReturnValueOnce(new Promise(resolve => (answer = resolve)));
  const feeding = feed();
  expect(openRun([pet('d', 1)], [payment])).toBe(run);
  await feed();
  expect(pay).toHaveBeenCalledTimes(1);

  sessionEnded.next();
  expect(openRun([pet('d', 1)], [payment])).not.toBe(run);
  answer(paid);
  await feeding;
  expect(states()).toEqual(['finished', 'initial', 'initial']);
});
