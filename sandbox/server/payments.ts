import { prices } from '../chain/prices';
import { bnb, signPetPayment } from '../chain/sign';
import { enter } from './ledger';
import { placeOrder } from './orders';
import { wei } from './records';
import { refusal } from './refusal';
import { type Context, signedIn, type State } from './state';
import type { Api } from './types';

/** Ways to pay a price in dollars from the wallet. */
const coinOptions = ({ config }: State, dollars: number) => [
  { token: 'ZLV', tokenAddress: config.zlvTokenContractAddress, amountWei: wei(dollars / prices.ZLV) },
  { token: 'BNB', tokenAddress: bnb, amountWei: wei(dollars / prices.BNB) },
];

/** The same, and from the rewards. */
export const paymentOptions = (state: State, dollars: number): Api<'PaymentOption'>[] => [
  ...coinOptions(state, dollars),
  { token: 'VZLVP', amountWei: wei(dollars / prices.ZLVP) },
];

export function chooseOption<Option extends Api<'PaymentOption'>>(options: Option[], token: string) {
  const option = options.find(other => other.token === token);
  if (!option) throw refusal('BAD_USER_INPUT');
  return option;
}

/**
 * Takes a payment from the rewards at once, or prepares the call that pays it, and mints pets if asked to.
 * Then the player gets what was bought; `tokenId` names the first minted pet.
 */
export async function sell(
  context: Context,
  payment: Api<'PaymentOption'>,
  { type, petsToMint, give }: { type: string; petsToMint?: number; give: (tokenId?: string) => void },
) {
  const { tokenAddress, amountWei } = payment;
  if (!amountWei) throw refusal('BAD_USER_INPUT');
  if (tokenAddress) {
    const event = petsToMint ? 'TokensMinted' : 'FundsTransfer';
    const order = placeOrder(context, event, ({ startTokenId }) => give(petsToMint ? String(startTokenId) : undefined));
    const price = { tokenAddress, amountWei };
    return { payment, signedTransaction: await signPetPayment(context.state.chain, order, price, petsToMint) };
  }
  const amount = BigInt(amountWei);
  if (amount) enter(context.state, signedIn(context), 'rewards', type, -amount);
  give();
  return { payment };
}
