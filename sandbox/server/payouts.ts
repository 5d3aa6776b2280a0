import { commissionOf } from '../../src/utils/amounts';
import type { Listeners } from '../chain/follow';
import { newNonce, signClaim, signWithdrawal } from '../chain/sign';
import { balanceOf, enter } from './ledger';
import { recordsOf } from './records';
import { refusal } from './refusal';
import { type Context, findOwner, type Player, signedIn, type State, walletOf } from './state';
import type { Resolvers } from './types';

type Payout = {
  nonce: string;
  amountWei: string;
};

/** What has left a player's balance and isn't mined yet. */
const payoutsOf = recordsOf<Player, { claim?: Payout; withdrawal?: Payout }>(() => ({}));

function end(state: State, walletAddress: string, type: 'claim' | 'withdrawal') {
  const player = findOwner(state, walletAddress);
  if (player) payoutsOf(player)[type] = undefined;
}

/** Takes an amount out of a balance for the player's wallet to fetch. */
function reserve(state: State, player: Player, type: 'Claim' | 'Withdraw', amountWei: string): Payout {
  if (BigInt(amountWei) <= 0n) throw refusal('VIRTUAL_WALLET_INSUFFICIENT_FUNDS');
  enter(state, player, type === 'Claim' ? 'rewards' : 'gaming', type, -BigInt(amountWei));
  return { nonce: newNonce(), amountWei };
}

// A payout is signed anew each time that it is asked for: its deadline may be over, and its nonce counts only once.

async function pendingBalanceClaim(_: unknown, context: Context) {
  const { chain, config } = context.state;
  const player = signedIn(context);
  const { claim } = payoutsOf(player);
  if (!claim) return undefined;
  return {
    paymentOption: { token: 'ZLVP', tokenAddress: config.zlvpContractAddress, amountWei: claim.amountWei },
    signedTransaction: await signClaim(chain, { nonce: claim.nonce, player: walletOf(player) }, claim.amountWei),
  };
}

async function zlvPendingWithdraw(_: unknown, context: Context) {
  const { chain, config } = context.state;
  const player = signedIn(context);
  const { withdrawal } = payoutsOf(player);
  if (!withdrawal) return undefined;
  const { nonce, amountWei } = withdrawal;
  const fee = commissionOf(BigInt(amountWei), config.zlvWalletWithdrawFeePercentage);
  return {
    paymentOption: { token: 'ZLV', tokenAddress: config.zlvTokenContractAddress, amountWei },
    signedTransaction: await signWithdrawal(chain, { nonce, player: walletOf(player) }, amountWei, String(fee)),
  };
}

export const payouts = {
  pendingBalanceClaim,
  zlvPendingWithdraw,
  async claimBalance(_, context) {
    const player = signedIn(context);
    payoutsOf(player).claim ??= reserve(context.state, player, 'Claim', balanceOf(player, 'rewards').available);
    return (await pendingBalanceClaim(_, context))!;
  },
  async withdrawZlv({ amount }: { amount: string }, context) {
    const player = signedIn(context);
    payoutsOf(player).withdrawal ??= reserve(context.state, player, 'Withdraw', amount);
    return (await zlvPendingWithdraw(amount, context))!;
  },
} satisfies Resolvers<Context>;

export const payoutEvents = (state: State): Listeners => ({
  distributor: {
    Collected: ({ receiver }) => end(state, receiver, 'claim'),
  },
  gamingWallet: {
    Withdrawn: ({ walletAddress }) => end(state, walletAddress, 'withdrawal'),
    Deposited({ walletAddress, amount }) {
      const player = findOwner(state, walletAddress);
      if (player) enter(state, player, 'gaming', 'Deposit', amount);
    },
  },
});
