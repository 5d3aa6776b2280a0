import { randomBytes } from 'node:crypto';
import {
  AbiCoder,
  type Contract,
  dataLength,
  dataSlice,
  getBytes,
  keccak256,
  toBigInt,
  TypedDataEncoder,
  verifyTypedData,
  ZeroAddress,
} from 'ethers';
import type { Chain } from './chain';

/** A price in a coin; BNB has the address of no coin. */
export type Price = {
  tokenAddress: string;
  amountWei: string;
};

/** An operation that the server lets one player do once. Its nonce comes back with the events. */
type Order = {
  nonce: string;
  /** The address of the player's wallet, which alone may send the call. */
  player: string;
};

type Value = string | number | string[];

export const bnb = ZeroAddress;
export const newNonce = () => toBigInt(randomBytes(16)).toString();

/** Signs everything that stands before the signature, the last of the method's arguments. */
async function prepareCall(
  chain: Chain,
  contract: keyof Chain['contracts'],
  method: string,
  player: string,
  values: Value[],
  price?: Price,
) {
  const { interface: description, target } = chain.contracts[contract];
  const data = description.encodeFunctionData(method, [...values, new Uint8Array(65)]);
  const signed = dataSlice(data, 0, dataLength(data) - 128);
  const message = AbiCoder.defaultAbiCoder().encode(
    ['uint256', 'address', 'address', 'bytes'],
    [chain.chainId, target, player, signed],
  );
  const signature = await chain.server.signMessage(getBytes(keccak256(message)));
  const options = price?.tokenAddress === bnb ? [{ value: price.amountWei }] : [];
  return {
    contractAddress: String(target),
    execTransactionValuesStringified: JSON.stringify([...values, signature, ...options]),
  };
}

/** The chain's clock may be ahead of ours. */
async function chainTime({ provider }: Chain) {
  const block = await provider.getBlock('latest');
  return block?.timestamp ?? 0;
}

const newDeadline = async (chain: Chain) => (await chainTime(chain)) + 3600;

/** Pays for anything around pets, and mints as many of them to the player. */
export async function signPetPayment(chain: Chain, { nonce, player }: Order, price: Price, petsToMint = 0) {
  const receivers = [chain.bank.address];
  const nothing: Value[] = [bnb, [], []];
  const deadline = await newDeadline(chain);
  const payment = [price.tokenAddress, receivers, [price.amountWei]];
  const values = [[], petsToMint, player, ...payment, ...nothing, nonce, deadline];
  return prepareCall(chain, 'pets', 'execTransaction', player, values, price);
}

export async function signBoxPurchase(chain: Chain, { nonce, player }: Order, price: Price, boxes = 1) {
  const payment = [price.tokenAddress, [chain.bank.address], [price.amountWei]];
  const values = [player, boxes, ...payment, nonce, await newDeadline(chain)];
  return prepareCall(chain, 'boxes', 'getToken', player, values, price);
}

/** Mints boxes that were paid elsewhere; the server itself sends the call. */
export async function giveBoxes(chain: Chain, receiver: string, boxes: number) {
  const { bank, contracts, provider } = chain;
  const values = [receiver, boxes, bnb, [], [], newNonce(), await newDeadline(chain)];
  const call = await prepareCall(chain, 'boxes', 'getToken', bank.address, values);
  const contract = contracts.boxes.connect(bank) as Contract;
  await contract.getFunction('getToken')(...JSON.parse(call.execTransactionValuesStringified));
  await provider.send('evm_mine', []);
}

/** The box gives a number from 1 to `results`. */
export async function signBoxOpening(chain: Chain, player: string, tokenId: string, results: number) {
  const values = [tokenId, 1, results, bnb, [], [], await newDeadline(chain)];
  return prepareCall(chain, 'boxes', 'requestRandomForToken', player, values);
}

export function signClaim(chain: Chain, { nonce, player }: Order, amountWei: string) {
  return prepareCall(chain, 'distributor', 'collect', player, [player, amountWei, nonce]);
}

/** The fee is taken out of the amount. */
export async function signWithdrawal(chain: Chain, { nonce, player }: Order, amountWei: string, feeWei: string) {
  const values = [player, amountWei, feeWei, nonce, await newDeadline(chain)];
  return prepareCall(chain, 'gamingWallet', 'withdraw', player, values);
}

export async function signStake(chain: Chain, player: string, amountWei: string, days: number) {
  return prepareCall(chain, 'booster', 'stake', player, [amountWei, days, await newDeadline(chain)]);
}

const saleTypes = {
  Order: [
    { name: 'seller', type: 'address' },
    { name: 'collection', type: 'address' },
    { name: 'tokenId', type: 'uint256' },
    { name: 'price', type: 'uint256' },
    { name: 'deadline', type: 'uint256' },
  ],
};

const saleDomain = ({ chainId, contracts }: Chain) => ({
  name: 'Marketplace',
  version: '1',
  chainId,
  verifyingContract: String(contracts.marketplace.target),
});

/** What its owner signs to sell a pet. These values and the signature are the arguments of `buyToken` and `cancelAskOrder`. */
export async function prepareSale(chain: Chain, seller: string, tokenId: string, price: string, days: number) {
  const deadline = (await chainTime(chain)) + days * 86_400;
  const values = { seller, collection: chain.contracts.pets.target, tokenId, price, deadline };
  return {
    domainDataStringified: JSON.stringify(saleDomain(chain)),
    typesStringified: JSON.stringify(saleTypes),
    valuesStringified: JSON.stringify(values),
  };
}

/** A signed sale as the contract sees it: its events name it by this hash. */
export function readSale(chain: Chain, valuesStringified: string, signature: string) {
  const values = JSON.parse(valuesStringified) as { seller: string; tokenId: string; price: string; deadline: number };
  const domain = saleDomain(chain);
  return {
    ...values,
    hash: TypedDataEncoder.hash(domain, saleTypes, values),
    signer: verifyTypedData(domain, saleTypes, values, signature),
    callValuesStringified: JSON.stringify([...Object.values(values), signature]),
  };
}
