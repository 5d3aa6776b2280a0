/*
 * Checks the game's contracts on a real local chain, by sending calls that were signed as the
 * server signs them and reading balances, tokens and refusals back. One chain serves all tests, so
 * its clock, the bank's coins and the pools carry over from test to test, while each test gets a
 * new player with known amounts. Most tests sign an order, approve the coins it takes, send it and
 * wait for its block. An approval has to be mined before the call that spends it.
 */
import { Contract, type InterfaceAbi, parseEther, Wallet } from 'ethers';
import { distributors } from '../../src/contracts/distributors';
import { erc20 } from '../../src/contracts/erc20';
import { marketplace } from '../../src/contracts/marketplace';
import { mysteryBox } from '../../src/contracts/mysteryBox';
import { abi } from '../../src/contracts/petNft';
import { staking } from '../../src/contracts/staking';
import { zlvWallet } from '../../src/contracts/zlvWallet';
import { type Chain, startChain } from './chain';
import { followChain } from './follow';
import * as sign from './sign';

let chain: Chain;
let player: Wallet;

beforeAll(async () => {
  chain = await startChain();
  // startChain leaves the chain making a block each second; from here on a transaction gets its
  // block as it comes, so the tests needn't wait for the clock.
  await chain.provider.send('evm_setAutomine', [true]);
}, 60_000);
afterAll(() => chain.stop());

beforeEach(async () => {
  // A new address has no coins, tokens or used nonces, so what earlier tests did can't change the
  // sums expected below.
  player = new Wallet(Wallet.createRandom().privateKey, chain.provider);
  await chain.fund(player.address, { BNB: 10, ZLV: 100, ZLVP: 100, BUSD: 100 });
});

/**
 * A string, because amounts travel inside JSON, which can't hold a bigint: 40 becomes
 * "40000000000000000000".
 */
const wei = (amount: number) => String(parseEther(String(amount)));

/** The chain may overlook a transaction that comes while it makes a block: another block takes it along. */
async function mined(sent: { wait: () => Promise<unknown> }) {
  await chain.provider.send('evm_mine', []);
  return sent.wait();
}

/** Sends a prepared call as the client does. */
async function send(
  { contractAddress, execTransactionValuesStringified }: Awaited<ReturnType<typeof sign.signClaim>>,
  description: InterfaceAbi,
  method: string,
  signer = player,
) {
  const contract = new Contract(contractAddress, description, signer);
  // The text holds the arguments as a list in the method's order. ethers estimates the gas before
  // it sends, so a call that the contract refuses rejects here already, with the contract's
  // reason.
  const sent = await contract.getFunction(method)(...JSON.parse(execTransactionValuesStringified));
  return mined(sent);
}

async function approve(coin: 'zlv' | 'zlvp', spender: keyof Chain['contracts'], amount: number, owner = player) {
  // A later approval replaces the earlier one instead of adding to it.
  const contract = new Contract(chain.contracts[coin], erc20, owner);
  await mined(await contract.getFunction('approve')(chain.contracts[spender], wei(amount)));
}

/**
 * Dividing as bigint first keeps four decimals and cuts off the rest: 60 coins are 60 * 10^18,
 * then 600,000, then 60. The default address is read at each call, so it follows the current
 * player.
 */
const balance = async (coin: 'zlv' | 'zlvp' | 'busd', address = player.address) =>
  Number((await chain.contracts[coin].getFunction('balanceOf')(address)) / 10n ** 14n) / 10_000;

const tokens = async (contract: 'pets' | 'boxes', address = player.address) =>
  ((await chain.contracts[contract].getFunction('tokensOfOwner')(address)) as bigint[]).map(String);

/**
 * Costs the player 1 BNB and gas. The new pet is taken to be the last of the owner's list, so this
 * relies on the contract listing the newest one last.
 */
async function mintPet() {
  const price = { tokenAddress: sign.bnb, amountWei: wei(1) };
  const order = { nonce: sign.newNonce(), player: player.address };
  await send(await sign.signPetPayment(chain, order, price, 1), abi, 'execTransaction');
  return (await tokens('pets')).at(-1)!;
}

describe('a payment for pets', () => {
  // Functions, not constants: the chain and the player don't exist yet when the tests are being
  // declared, and each order needs a nonce of its own.
  const order = () => ({ nonce: sign.newNonce(), player: player.address });
  const price = () => ({ tokenAddress: String(chain.contracts.zlv.target), amountWei: wei(40) });

  test('takes the price and mints', async () => {
    const received = await balance('zlv', chain.bank.address);
    // The price is for the whole order: two pets take 40 together, which leaves 60 of 100.
    const signed = await sign.signPetPayment(chain, order(), price(), 2);
    await approve('zlv', 'pets', 40);
    await send(signed, abi, 'execTransaction');
    expect(await balance('zlv')).toBe(60);
    expect(await balance('zlv', chain.bank.address)).toBe(received + 40);
    expect(await tokens('pets')).toHaveLength(2);
  });

  test('counts once', async () => {
    const signed = await sign.signPetPayment(chain, order(), price());
    // Enough for two payments, so that only the used nonce can stop the second.
    await approve('zlv', 'pets', 80);
    await send(signed, abi, 'execTransaction');
    await expect(send(signed, abi, 'execTransaction')).rejects.toMatchObject({ reason: 'Nonce is used' });
    expect(await balance('zlv')).toBe(60);
  });

  test('is refused when it was changed, or is sent by somebody else', async () => {
    const signed = await sign.signPetPayment(chain, order(), price());
    // Changes the amount in the arguments from 40 to 1 but leaves the signature as it was.
    const cheaper = signed.execTransactionValuesStringified.replace(wei(40), wei(1));
    await approve('zlv', 'pets', 80);
    const reason = 'Not signed by the server for this caller';
    await expect(
      send({ ...signed, execTransactionValuesStringified: cheaper }, abi, 'execTransaction'),
    ).rejects.toMatchObject({ reason });
    const other = new Wallet(Wallet.createRandom().privateKey, chain.provider);
    await expect(send(signed, abi, 'execTransaction', other)).rejects.toMatchObject({ reason });
  });

  test('is refused after its deadline, and when too little is approved', async () => {
    const signed = await sign.signPetPayment(chain, order(), price());
    // One coin short of the price. The refused call doesn't use up the nonce, so the same order
    // can be tried again below.
    await approve('zlv', 'pets', 39);
    await expect(send(signed, abi, 'execTransaction')).rejects.toMatchObject({
      code: 'CALL_EXCEPTION',
      reason: 'ERC20: insufficient allowance',
    });
    // Now the allowance suffices, and the deadline is the only reason left to refuse.
    await approve('zlv', 'pets', 40);
    await chain.passTime(2 * 3600);
    await expect(send(signed, abi, 'execTransaction')).rejects.toMatchObject({ reason: 'Deadline is over' });
  });

  test('in BNB sends them along', async () => {
    const received = await chain.provider.getBalance(chain.bank.address);
    await mintPet();
    expect(await chain.provider.getBalance(chain.bank.address)).toBe(received + parseEther('1'));
    // 10 less the price of 1 would be 9; gas takes a little more.
    expect(await chain.provider.getBalance(player.address)).toBeLessThan(parseEther('9'));
  });
});

test('a mystery box is bought, and burnt when it is opened', async () => {
  const price = { tokenAddress: String(chain.contracts.zlvp.target), amountWei: wei(30) };
  await approve('zlvp', 'boxes', 30);
  const order = { nonce: sign.newNonce(), player: player.address };
  await send(await sign.signBoxPurchase(chain, order, price, 2), mysteryBox, 'getToken');
  expect(await balance('zlvp')).toBe(70);
  const [first, second] = await tokens('boxes');
  await send(await sign.signBoxOpening(chain, player.address, first!, 3), mysteryBox, 'requestRandomForToken');
  expect(await tokens('boxes')).toEqual([second]);
  // Which result is drawn isn't fixed, so each of the three will do. It can still be read after
  // the box is burnt.
  expect([1n, 2n, 3n]).toContain(await chain.contracts.boxes.getFunction('tokenIdResult')(first));
});

test('rewards are collected, and coins go into the gaming wallet and back', async () => {
  const order = () => ({ nonce: sign.newNonce(), player: player.address });
  await send(await sign.signClaim(chain, order(), wei(5)), distributors, 'collect');
  expect(await balance('zlvp')).toBe(105);

  await approve('zlv', 'gamingWallet', 50);
  const wallet = new Contract(chain.contracts.gamingWallet, zlvWallet, player);
  await mined(await wallet.getFunction('deposit')(wei(50)));
  expect(await balance('zlv')).toBe(50);
  await send(await sign.signWithdrawal(chain, order(), wei(20), wei(1)), zlvWallet, 'withdraw');
  // 50 were left outside; of the 20 withdrawn 1 is kept as the fee, so 50 + 19 = 69.
  expect(await balance('zlv')).toBe(69);
});

test('a stake is given back after its end', async () => {
  await approve('zlvp', 'booster', 100);
  await send(await sign.signStake(chain, player.address, wei(60), 30), staking, 'stake');
  await send(await sign.signStake(chain, player.address, wei(40), 7), staking, 'stake');
  expect(await balance('zlvp')).toBe(0);
  const unstake = async () =>
    mined(await new Contract(chain.contracts.booster, staking, player).getFunction('unstake')());
  await expect(unstake()).rejects.toMatchObject({ reason: 'No ended stake' });
  // The clock moves for the whole chain and never goes back, so orders signed in later tests have
  // to go by the chain's new time.
  await chain.passTime(7 * 86_400);
  await unstake();
  // One call is expected to return both amounts, 60 and 40, once seven days have passed.
  expect(await balance('zlvp')).toBe(100);
});

test('a pet is sold by the order that its owner signed', async () => {
  const [seller, tokenId] = [player, await mintPet()];
  const order = await sign.prepareSale(chain, seller.address, tokenId, wei(100), 7);
  const [domain, types, values] = [order.domainDataStringified, order.typesStringified, order.valuesStringified].map(
    text => JSON.parse(text),
  );
  // The signed values become the arguments in the order of their keys, with the signature last, so
  // that order has to match the parameters of buyToken.
  const args = [...Object.values(values), await seller.signTypedData(domain, types, values)];
  // Without this the marketplace may not move the seller's pet to the buyer.
  await mined(
    await new Contract(chain.contracts.pets, abi, seller).getFunction('setApprovalForAll')(
      chain.contracts.marketplace,
      true,
    ),
  );

  const buyer = new Wallet(Wallet.createRandom().privateKey, chain.provider);
  await chain.fund(buyer.address, { BNB: 1, ZLV: 100 });
  await approve('zlv', 'marketplace', 100, buyer);
  const market = new Contract(chain.contracts.marketplace, marketplace, buyer);
  await mined(await market.getFunction('buyToken')(...args));
  expect(await tokens('pets', buyer.address)).toEqual([tokenId]);
  // The seller had 100 and gets the price of 100 less the market's fee of 5 percent: 195.
  expect([await balance('zlv'), await balance('zlv', buyer.address)]).toEqual([195, 0]);
});

test('coins are exchanged at the price of their pools', async () => {
  const { router, wbnb, busd, zlv } = chain.contracts;
  const swap = new Contract(router, router.interface, player);
  // Pools exist only between BUSD and each other coin, so BNB reaches ZLV through two of them.
  const path = [wbnb, busd, zlv].map(coin => coin.target);
  const deadline = 2 ** 40;
  await mined(await swap.getFunction('swapExactETHForTokens')(0, path, player.address, deadline, { value: wei(1) }));
  // About 6100. The precision of -2 allows a difference of up to 50, for what the exchange itself
  // costs.
  expect(await balance('zlv')).toBeCloseTo(100 + 300 / 0.05, -2);
  await approve('zlv', 'router', 6000);
  const before = await chain.provider.getBalance(player.address);
  await mined(
    await swap.getFunction('swapExactTokensForETH')(wei(6000), 0, path.toReversed(), player.address, deadline),
  );
  expect(Number((await chain.provider.getBalance(player.address)) - before) / 1e18).toBeCloseTo(1, 1);
  // Asks for more ZLV than the pool holds.
  await expect(swap.getFunction('getAmountsIn')(wei(10 ** 9), path)).rejects.toMatchObject({
    reason: 'ds-math-sub-underflow',
  });
});

test('events are told once, in order, and never too late', async () => {
  const told: string[] = [];
  const catchUp = await followChain(chain, {
    pets: {
      // The handlers stand in another order than the events are expected in: the order on the
      // chain counts, not the one here.
      TokensMinted: ({ startTokenId }) => told.push(`mint ${startTokenId}`),
      Transfer: ({ from, tokenId }) => told.push(`transfer ${tokenId} ${from === sign.bnb ? 'new' : ''}`),
    },
  });
  for (let round = 0; round < 5; round++) {
    void catchUp(); // a reading that is under way doesn't know of the next block
    const tokenId = await mintPet();
    await Promise.all([catchUp(), catchUp()]);
    // Taking everything out empties the list, so an event told twice or too late would show up in
    // this round or the next.
    expect(told.splice(0)).toEqual([`transfer ${tokenId} new`, `mint ${tokenId}`]);
  }
});
