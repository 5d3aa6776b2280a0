import type { PaymentOption } from '@/utils/prices';
import { mintPet, type MintTools } from './mintPet';

jest.useFakeTimers();

const result = { transactionId: '0x1' };
const zlv: PaymentOption = { token: 'ZLV', tokenAddress: '0x2', amountWei: '5' };
const rewards: PaymentOption = { token: 'VZLVP', amountWei: '7' };
const store: PaymentOption = { token: 'STORE', productId: 'rare' };

/** A server that mints at once what isn't paid on the chain; `breaks` is where the connection is lost. */
function openGame(breaks?: 'before' | 'after' | 'pets') {
  const pets: { id: string; image: { id: string } }[] = [];
  const asked: unknown[] = [];
  const bought: string[] = [];
  const game = {
    breaks,
    pets,
    asked,
    bought,
    isStoreOpen: true,
    tools: {
      refetchPets: async () => (game.breaks === 'pets' ? undefined : { pets }),
      client: {
        async mutate({ variables: { createPetInput } }: { variables: { createPetInput: Record<string, string> } }) {
          asked.push(createPetInput);
          if (game.breaks === 'before') throw new Error('Failed to fetch');
          const payment = [zlv, rewards, store].find(({ token }) => token === createPetInput.token)!;
          if (payment === rewards) pets.push({ id: 'pet', image: { id: createPetInput.fileId! } });
          if (game.breaks === 'after') throw new Error('Failed to fetch');
          return { data: { createPet: { petId: 'pet', payment } } };
        },
      },
      async executeTransaction({ prepare }: { prepare: () => Promise<{ payment: PaymentOption }> }) {
        const answer = await prepare();
        return { answer, transactionResult: answer.payment === zlv ? result : null };
      },
      async buyAndWait(_: string, buy: () => Promise<unknown>) {
        return (await buy()) !== undefined;
      },
      setLoading: jest.fn(),
      stopLoading: jest.fn(),
      reconfigureStoreWithItemId: async () => game.isStoreOpen,
      purchasePet: async (productId: string, petId: string) => bought.push(`${productId} ${petId}`) > 0,
    },
  };
  const mint = (option: PaymentOption) =>
    mintPet(
      { fileId: '9', name: 'Rex ', rankId: 'rare', option, isFree: false, title: '' },
      game.tools as unknown as MintTools,
    );
  return { game, mint };
}

test('the wallet, a balance or the store pays', async () => {
  const { game, mint } = openGame();
  expect(await mint(zlv)).toEqual({ transactionResult: result, isFree: false });
  expect(game.asked).toEqual([{ token: 'ZLV', fileId: '9', name: 'Rex', rank: 'rare' }]);
  game.isStoreOpen = false;
  expect(await mint(store)).toBeUndefined();
  game.isStoreOpen = true;
  expect(await mint(store)).toEqual({ transactionResult: null, isFree: false });
  expect(game.bought).toEqual(['rare pet']);
  expect(await mint(rewards)).toEqual({ transactionResult: null, isFree: false });
});

test('a balance is charged once, also when the answer is lost and the player tries again', async () => {
  const { game, mint } = openGame('before');
  await expect(mint(rewards)).rejects.toThrow('Failed to fetch');
  game.breaks = 'after';
  expect(await mint(rewards)).toEqual({ transactionResult: null, isFree: false });
  expect(await mint(rewards)).toEqual({ transactionResult: null, isFree: false });
  expect([game.pets.length, game.asked.length]).toEqual([1, 2]);
});

test('nothing is ordered while nobody knows whether the pet is there', async () => {
  const { game, mint } = openGame('pets');
  await expect(mint(rewards)).rejects.toThrow();
  await expect(mint(store)).rejects.toThrow();
  expect(game.asked).toEqual([]);
  expect(game.tools.stopLoading).toHaveBeenCalledTimes(1);
});
