import { Contract, Wallet } from 'ethers';
import * as care from '../../src/api/documents/care';
import * as pets from '../../src/api/documents/pets';
import { GET_USER_BALANCE } from '../../src/api/documents/wallet';
import { erc20 } from '../../src/contracts/erc20';
import { abi } from '../../src/contracts/petNft';
import { startTestServer } from './testServer';

let server: Awaited<ReturnType<typeof startTestServer>>;

beforeAll(async () => {
  server = await startTestServer();
}, 60_000);
afterAll(() => server.close());

type SignedPayment = {
  payment: { tokenAddress: string | null; amountWei: string | null };
  signedTransaction: { contractAddress: string; execTransactionValuesStringified: string } | null;
};

/** Approves and sends a prepared call, as the client does. */
async function pay(privateKey: string, { payment, signedTransaction }: SignedPayment) {
  const { contractAddress, execTransactionValuesStringified } = signedTransaction!;
  const wallet = new Wallet(privateKey, server.chain.provider);
  const token = new Contract(payment.tokenAddress!, erc20, wallet);
  await (await token.getFunction('approve')(contractAddress, payment.amountWei)).wait();
  const contract = new Contract(contractAddress, abi, wallet);
  await (await contract.getFunction('execTransaction')(...JSON.parse(execTransactionValuesStringified))).wait();
}

test('a hungry pet is fed from the rewards at once, and from the wallet when that was mined', async () => {
  const { ask, wallet } = await server.enter({ pets: [{ health: 35 }], rewards: 100 });
  const pet = async () => (await ask(pets.GET_PETS)).pets[0]!;
  const { id: petId } = await pet();
  const feed = (token: string, healthPoints: number) => ask(care.CREATE_HEALUP_PAYMENT, { petId, token, healthPoints });

  await feed('VZLVP', 25);
  expect(await pet()).toMatchObject({ health: 60, healUpAvailable: true });
  const { createHealUpPayment } = await feed('ZLV', 40);
  expect(await pet()).toMatchObject({ health: 60 });
  await pay(wallet.privateKey, createHealUpPayment);
  expect(await pet()).toMatchObject({ health: 100, healUpAvailable: false });
  await expect(feed('ZLV', 10)).rejects.toThrow('PET_WRONG_STATE');
});

test('a grown pet rises to the next rank, for who can pay it', async () => {
  const { ask } = await server.enter({ pets: [{ rank: 'starter', level: 4, experience: 400 }], rewards: 1500 });
  const { id: petId } = (await ask(pets.GET_PETS)).pets[0]!;
  const variables = { petId, token: 'VZLVP' };
  await expect(ask(care.CREATE_RANK_UP_PAYMENT, variables)).rejects.toThrow('PET_WRONG_STATE');
  await ask(care.CREATE_LEVELUP_PAYMENT, variables);
  await ask(care.CREATE_RANK_UP_PAYMENT, variables);
  expect((await ask(pets.GET_PETS)).pets[0]).toMatchObject({ rank: 'common', level: 1, experience: 0 });
});

test('a photo becomes a pet: free once, then when it was paid', async () => {
  const { ask, wallet } = await server.enter({ pets: [] });
  const { imageUploadUrl: photo } = await ask(pets.IMAGE_UPLOAD_URL);
  const metadata = { isFromCamera: false, isFromGallery: true };
  await expect(ask(pets.MARK_IMAGE_UPLOADED, { fileId: photo.id, metadata })).rejects.toThrow('NOT_FOUND');
  await fetch(photo.signedUploadUrl!, { method: 'PUT', body: 'the photo' });
  const { markImageUploaded } = await ask(pets.MARK_IMAGE_UPLOADED, { fileId: photo.id, metadata });
  const composeNftImageInput = { fileId: photo.id, backgroundId: 'meadow', left: 10, top: 20, width: 300, height: 300 };
  const { composeNftImage } = await ask(pets.COMPOSE_NFT_IMAGE, { composeNftImageInput });
  const cutOut = Buffer.from(await (await fetch(markImageUploaded.url!)).text()).toString('base64');
  const picture = await (await fetch(composeNftImage.url!)).text();
  expect(picture).toContain('<image x="10" y="20" width="300" height="300"');
  expect(picture).toContain(`base64,${cutOut}`);

  const names = async () => (await ask(pets.GET_PETS)).pets.map(({ name, isMinted }) => [name, isMinted]);
  const mint = (rank: string, name: string) =>
    ask(pets.CREATE_PET, { createPetInput: { token: 'ZLV', fileId: composeNftImage.id, rank, name } });
  await mint('rank-free', 'Nimbus');
  await expect(mint('rank-free', 'Again')).rejects.toThrow('PET_WRONG_STATE');
  const { createPet } = await mint('rank-rare', 'Comet');
  expect(await names()).toEqual([['Nimbus', false]]);
  await pay(wallet.privateKey, createPet);
  expect(await names()).toEqual([
    ['Comet', true],
    ['Nimbus', false],
  ]);
});

test('the white list and opened boxes give a mint each, and a rank may give a bonus', async () => {
  const { ask } = await server.enter({ pets: [], whitelist: ['rare'], prizes: ['legendary'], rewards: 0 });
  const { imageUploadUrl: photo } = await ask(pets.IMAGE_UPLOAD_URL);
  const mint = (rank: string, token: string) =>
    ask(pets.CREATE_PET, { createPetInput: { token, fileId: photo.id, rank: `rank-${rank}`, name: 'Nova' } });
  for (const [rank, token] of [
    ['rare', 'ZLV'],
    ['legendary', 'LOOTBOX'],
  ] as const) {
    expect((await mint(rank, token)).createPet.signedTransaction).toBeNull();
    await expect(mint(rank, 'LOOTBOX')).rejects.toThrow('BAD_USER_INPUT');
  }
  expect((await ask(pets.GET_PETS)).pets.map(({ rank }) => rank)).toEqual(['legendary', 'rare']);
  const { userBalance } = await ask(GET_USER_BALANCE);
  expect([userBalance.available, userBalance.locked]).toEqual(['0', `${2500n * 10n ** 18n}`]);
});

test('a pet follows its token to another player', async () => {
  const [giver, taker] = [await server.enter({ pets: [{ name: 'Pip' }] }), await server.enter({ pets: [] })];
  const [pet] = (await giver.ask(pets.GET_PETS)).pets;
  const [from, to] = [giver, taker].map(({ wallet }) => new Wallet(wallet.privateKey, server.chain.provider));
  const contract = new Contract(server.chain.contracts.pets, abi, from);
  await (await contract.getFunction('transferFrom')(from, to, pet!.tokenId)).wait();
  expect((await giver.ask(pets.GET_PETS)).pets).toEqual([]);
  expect((await taker.ask(pets.GET_PETS)).pets).toMatchObject([{ id: pet!.id, name: 'Pip' }]);
});
