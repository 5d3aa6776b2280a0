import { refusal } from '@/api/testing';
import type { Pet } from '@/api/types';
import { payForCare } from './payForCare';

const balance = { token: 'VZLVP', amountWei: '10' };
const coin = { token: 'ZLV', tokenAddress: '0x1', amountWei: '20' };
const lost = new TypeError('Failed to fetch');
const refused = refusal('PET_WRONG_STATE');

beforeAll(() => {
  jest.useFakeTimers();
});

let pets = 0;
/** What each payment and each reload of the pets will bring. */
function start() {
  const pet = { id: String(++pets), health: 35 } as Pet;
  const pay = jest.fn();
  const refetchPets = jest.fn();
  return {
    pay,
    refetchPets,
    pet,
    paid: { answer: { payment: balance }, transactionResult: null },
    fed: { pets: [{ ...pet, health: 65 }] },
    hungry: { pets: [pet] },
    feed: (option: typeof balance | typeof coin = balance, known = pet) =>
      payForCare({ operation: 'healUp', pet: known, option, healthPoints: 30, title: '' }, { pay, refetchPets }),
  };
}

test('a charge whose answer was lost counts when the pet shows it', async () => {
  const { pay, refetchPets, fed, feed } = start();
  pay.mockRejectedValueOnce(lost);
  refetchPets.mockResolvedValueOnce(fed);
  expect(await feed()).toEqual({ payment: balance, transactionResult: null });
});

test('nothing is charged again before it is known that the first charge failed', async () => {
  const { pay, refetchPets, paid, fed, hungry, feed } = start();
  pay.mockRejectedValueOnce(lost).mockRejectedValueOnce(lost).mockResolvedValueOnce(paid);
  refetchPets.mockResolvedValue(undefined);
  await expect(feed()).rejects.toBe(lost);
  await expect(feed()).rejects.toThrow();
  expect(pay).toHaveBeenCalledTimes(1);

  refetchPets.mockResolvedValue(hungry);
  await expect(feed()).rejects.toBe(lost);
  expect(pay).toHaveBeenCalledTimes(2);
  refetchPets.mockResolvedValue(fed);
  await feed();
  expect(pay).toHaveBeenCalledTimes(2);

  await feed();
  expect(pay).toHaveBeenCalledTimes(3);
});

test('a charge that shows only in a later reload counts too', async () => {
  const { pay, refetchPets, fed, feed } = start();
  pay.mockRejectedValueOnce(lost);
  refetchPets.mockResolvedValueOnce(undefined).mockResolvedValue(fed);
  await expect(feed()).rejects.toBe(lost);
  expect(await feed(balance, fed.pets[0])).toEqual({ payment: balance, transactionResult: null });
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a refusal, and a failure of the wallet, are told at once', async () => {
  const { pay, refetchPets, feed } = start();
  pay.mockRejectedValueOnce(refused).mockRejectedValueOnce(lost);
  await expect(feed()).rejects.toBe(refused);
  await expect(feed(coin)).rejects.toBe(lost);
  expect(refetchPets).not.toHaveBeenCalled();
});
