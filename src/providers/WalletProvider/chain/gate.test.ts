import { Transaction } from 'ethers/transaction';
import { parseEther } from 'ethers/utils';
import type { ServerConfig } from '@/api/types';
import { abi as petNft } from '@/contracts/petNft';
import { Coin } from '@/utils/coins';
import { settings } from '@/utils/env';
import type { Confirmed, PaymentOption } from '@/utils/prices';
import { gameChainOf } from '../gameChain';
import { calls, encode } from './calls';
import { HIGHEST_GAS_PRICE, type Intent, openGate } from './gate';
import { swapCalls } from './swap';
import { createWalletFromPrivateKey } from './wallets';

jest.mock('@/platform/pbkdf2', () => ({}));

const address = (digit: string) => `0x${digit.repeat(40)}`;
const trusted = {
  chainId: 56,
  nftZolvaneContractAddress: address('1'),
  lootboxContractAddress: address('2'),
  zlvTokenContractAddress: address('3'),
  zlvpContractAddress: address('4'),
  busdContractAddress: address('5'),
  wbnbContractAddress: address('6'),
  zlvWalletContractAddress: address('7'),
  marketplaceContractAddress: address('8'),
  boosterContractAddress: address('9'),
  swapRouterContractAddress: address('a'),
};
const [thief, friend] = [address('d'), address('e')];
const config = { ...trusted, marketplaceMaxPrice: '1000' } as ServerConfig;
const wallet = createWalletFromPrivateKey(`0x${'1'.repeat(64)}`);
const wei = (amount: number) => String(parseEther(String(amount)));

let isSignedIn = true;
const open = (told: Partial<ServerConfig> = {}) =>
  openGate(wallet, gameChainOf({ ...config, ...told }), async () => isSignedIn);
beforeEach(() => {
  settings.gameChain = trusted;
  isSignedIn = true;
});

const zlv: Confirmed = { token: 'ZLV', amountWei: wei(10) };
const terms = { nonce: 1, gasLimit: 50_000n, gasPrice: 5_000_000_000n };
const enough = 50_000n * 5_000_000_000n;
const approve = (token: string, spender: string, amount: string) =>
  encode({ description: ['function approve(address, uint256)'], to: token, name: 'approve' }, [spender, amount]);

/** A call that the server has prepared: pets that are given away for it, and who gets the new ones. */
const mint = (burnt: number[], receiver: string) => {
  const nobody = address('0');
  const values = [burnt, 1, receiver, nobody, [], [], nobody, [], [], 1, 1, '0x'];
  return encode({ description: petNft, to: trusted.nftZolvaneContractAddress, name: 'execTransaction' }, values);
};

test.each<
  [string, string | undefined, Partial<ServerConfig>, (told: ServerConfig) => ReturnType<typeof calls.transferCoin>]
>([
  ['a deposit', undefined, {}, told => calls.depositZLVonVZLV(told, '10')],
  ['a dearer deposit', 'PRICE_RISEN', {}, told => calls.depositZLVonVZLV(told, '10.1')],
  [
    'a deposit elsewhere',
    'UNSAFE_REQUEST',
    { zlvWalletContractAddress: thief },
    told => calls.depositZLVonVZLV(told, '10'),
  ],
  [
    'a deposit of another coin',
    'PRICE_RISEN',
    { zlvTokenContractAddress: trusted.busdContractAddress },
    told => calls.depositZLVonVZLV(told, '10'),
  ],
  ['all pets for the marketplace', undefined, {}, calls.approvalNftsForMarketplace],
  [
    'all pets for a stranger',
    'UNSAFE_REQUEST',
    { marketplaceContractAddress: thief },
    calls.approvalNftsForMarketplace,
  ],
  ['a new pet', undefined, {}, () => [mint([], wallet.address)]],
  ['a new pet for a stranger', 'UNSAFE_REQUEST', {}, () => [mint([], thief)]],
  ['a new pet in place of another', 'UNSAFE_REQUEST', {}, () => [mint([7], wallet.address)]],
  ['coins for a stranger', 'UNSAFE_REQUEST', {}, () => [approve(trusted.zlvTokenContractAddress, thief, wei(1))]],
  ['coins for a friend', undefined, {}, told => calls.transferCoin(told, friend, '10', 'ZLV')],
  ['coins for nobody', 'UNSAFE_REQUEST', {}, told => calls.transferCoin(told, address('0'), '10', 'ZLV')],
  [
    'coins for their own contract',
    'UNSAFE_REQUEST',
    {},
    told => calls.transferCoin(told, told.zlvTokenContractAddress, '10', 'ZLV'),
  ],
  [
    'a pet for a contract',
    'UNSAFE_REQUEST',
    {},
    told => calls.transferNFT(told, wallet.address, told.lootboxContractAddress, '7'),
  ],
  ['more BNB than nothing', 'PRICE_RISEN', {}, told => calls.transferCoin(told, friend, '0.1', 'BNB')],
])('%s: %s', async (_, refusal, told, getCalls) => {
  const signing = open(told).sign({ calls: getCalls({ ...config, ...told }), confirmed: zlv }, terms, enough);
  if (refusal) await expect(signing).rejects.toMatchObject({ code: refusal });
  else expect(Transaction.from((await signing).raw)).toMatchObject({ chainId: 56n, from: wallet.address });
});

describe('what the server says of coins and times', () => {
  const swap = (from: Coin, to: Coin, told: Partial<ServerConfig> = {}) => ({
    calls: swapCalls(
      { ...config, ...told },
      wallet.address,
      { from, to, exact: 'from', fromWei: wei(1), toWei: wei(9) },
      1,
    ),
    confirmed: { token: from, amountWei: wei(1), received: to },
  });
  const stake = (days: number) => ({
    calls: calls.stakeZLVP(config, { token: Coin.zlvp, amountWei: wei(1) } as PaymentOption, {
      contractAddress: trusted.boosterContractAddress,
      execTransactionValuesStringified: JSON.stringify([wei(1), days, 1, '0x']),
    }),
    confirmed: { token: Coin.zlvp, amountWei: wei(1), days: 30 },
  });

  test.each<[string, boolean, Intent]>([
    ['a swap of BNB', true, swap(Coin.bnb, Coin.zlvp)],
    ['a swap for BNB', true, swap(Coin.zlv, Coin.bnb)],
    [
      'a swap that brings another coin',
      false,
      swap(Coin.bnb, Coin.zlvp, { zlvpContractAddress: trusted.busdContractAddress }),
    ],
    [
      'a swap that brings another coin in place of BNB',
      false,
      swap(Coin.zlv, Coin.bnb, { wbnbContractAddress: trusted.busdContractAddress }),
    ],
    [
      'a swap that brings no coin at all',
      false,
      swap(Coin.bnb, Coin.zlvp, { zlvpContractAddress: trusted.nftZolvaneContractAddress }),
    ],
    ['a stake', true, stake(30)],
    ['a stake for a hundred years', false, stake(36_500)],
  ])('%s: %s', async (_, isSigned, intent) => {
    const signing = open().sign(intent, terms, enough);
    if (isSigned) await expect(signing).resolves.toMatchObject({ raw: expect.any(String) });
    else await expect(signing).rejects.toMatchObject({ code: 'UNSAFE_REQUEST' });
  });
});

test('without the build’s word the configuration has to do', async () => {
  settings.gameChain = undefined;
  const told = { marketplaceContractAddress: thief };
  const approval = { calls: calls.approvalNftsForMarketplace({ ...config, ...told }), confirmed: zlv };
  await expect(open(told).sign(approval, terms, enough)).resolves.toMatchObject({ raw: expect.any(String) });
});

test('nothing is signed for more than the fee, for an absurd price of gas, or for who is gone', async () => {
  const transfer = { calls: calls.transferCoin(config, friend, '1', 'ZLV'), confirmed: zlv };
  const gate = open();
  const first = await gate.sign(transfer, terms, enough);
  await expect(gate.sign(transfer, terms, enough - 1n)).rejects.toMatchObject({ code: 'PRICE_RISEN' });
  const absurd = HIGHEST_GAS_PRICE + 1n;
  await expect(gate.signAgain(first, absurd, enough * 100n)).rejects.toMatchObject({ code: 'PRICE_RISEN' });
  isSignedIn = false;
  await expect(gate.sign(transfer, terms, enough)).rejects.toThrow('');
  await expect(gate.signAgain(first, 6_000_000_000n, enough * 2n)).rejects.toThrow('');
  await expect(gate.signEmpty(1, 6_000_000_000n, enough)).rejects.toThrow('');
});

describe('an offer', () => {
  const order = (domain: object = {}, values: object = {}, names = 'seller collection tokenId price deadline') => {
    const fields = names.split(' ').map((name, place) => ({ name, type: place < 2 ? 'address' : 'uint256' }));
    const held = { seller: wallet.address, collection: trusted.nftZolvaneContractAddress, tokenId: 7, price: wei(10) };
    const written = Object.values({ ...held, deadline: 1, ...values });
    return {
      domainDataStringified: JSON.stringify({
        name: 'Marketplace',
        chainId: 56,
        verifyingContract: trusted.marketplaceContractAddress,
        ...domain,
      }),
      typesStringified: JSON.stringify({ Order: fields }),
      valuesStringified: JSON.stringify(Object.fromEntries(fields.map(({ name }, place) => [name, written[place]]))),
    };
  };
  const permit = {
    domainDataStringified: JSON.stringify({ name: 'Coin', chainId: 56, verifyingContract: thief }),
    typesStringified: JSON.stringify({
      Permit: ['owner', 'spender'].map(name => ({ name, type: 'address' })).concat({ name: 'value', type: 'uint256' }),
    }),
    valuesStringified: JSON.stringify({ owner: wallet.address, spender: thief, value: wei(1000) }),
  };

  test.each<[string, boolean, ReturnType<typeof order>]>([
    ['as the player has confirmed it', true, order()],
    ['with other names', true, order({}, {}, 'maker nft id askPrice until')],
    ['without a chain', true, order({ chainId: undefined })],
    ['for another price', false, order({}, { price: wei(1) })],
    ['for a price that stands elsewhere', false, order({}, { price: 1, deadline: wei(10) })],
    ['whose time is the price', false, order({}, { price: 1, deadline: wei(10) }, 'maker nft id amount until')],
    ['of another pet', false, order({}, { tokenId: 8 })],
    ['of other things', false, order({}, { collection: thief })],
    ['on another marketplace', false, order({ verifyingContract: thief })],
    ['on another chain', false, order({ chainId: 1 })],
    ['that is a permit', false, permit],
  ])('%s: %s', async (_, isSigned, offer) => {
    const signing = open().signOffer(offer, { tokenId: '7', priceWei: wei(10) });
    if (isSigned) expect(await signing).toMatch(/^0x[\da-f]{130}$/);
    else await expect(signing).rejects.toMatchObject({ code: 'UNSAFE_REQUEST' });
  });
});
