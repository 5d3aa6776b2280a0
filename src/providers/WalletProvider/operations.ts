import type { JsonRpcProvider } from 'ethers/providers';
import type { ServerConfig, SignedPayment, SignedPayout, SignedTransaction } from '@/api/types';
import type { TransactionResult } from '@/contracts/transactionResult';
import { feeFormatter, valueFromWei, valueToWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { type Confirmed, isDearer, type PaymentOption, priceString } from '@/utils/prices';
import type { Library } from './loadLibrary';
import type { Payments } from './payments/payments';
import type { Call, Receipt } from './payments/transaction';
import type { FeeEstimate, Order, Paid, Payout, Wallet } from './types';
import { WalletError } from './WalletError';

type Tools = {
  wallet: Wallet;
  provider: JsonRpcProvider;
  config: ServerConfig;
  /** As the player reads it. */
  fee: FeeEstimate | null;
  library: Library;
  payments: Payments;
};
type GetCalls<Answer> = (tools: Tools, answer: Answer) => Call[] | Promise<Call[]>;
/** What the server or a seller asks for. */
type GetPrice<Answer> = (answer: Answer) => PaymentOption;

function toResult({ feeWei, hash }: Receipt, { blockExplorerURL }: ServerConfig): TransactionResult {
  const transactionFee = valueFromWei(feeWei);
  return {
    transactionFee,
    transactionFeeFormatted: `${feeFormatter(transactionFee)} BNB`,
    transactionId: hash,
    explorerUrl: `${blockExplorerURL}/tx/${hash}`,
  };
}

const nothing: Confirmed = { token: Coin.bnb, amountWei: '0' };

/** Nobody pays more than they have confirmed. Without a price, nothing but the fee may be taken. */
function refuseDearer(confirmed: Confirmed, calls: Call[], price?: PaymentOption) {
  const sent = { token: Coin.bnb, amountWei: String(calls.reduce((sum, { value }) => sum + BigInt(value), 0n)) };
  if (isDearer(sent, confirmed) || (price && isDearer(price, confirmed))) throw new WalletError('PRICE_RISEN');
}

/** Everything that sends with the player's key. Each operation is one payment, however many transactions it takes. */
export function createOperations(tools: Tools | undefined) {
  function need(): Tools {
    if (!tools) throw new Error('Missing wallet or config');
    return tools;
  }

  async function pay<Answer>(
    order: Order<Answer>,
    getCalls: GetCalls<Answer>,
    getPrice?: GetPrice<Answer>,
  ): Promise<Paid<Answer>> {
    const { payments, config, fee } = need();
    const { answer, receipt } = await payments.pay({
      id: order.id,
      title: order.title,
      confirmations: config.mintConfirmationsCount,
      highestGasPrice: String((BigInt(fee?.gasPriceWei ?? 0) * 3n) / 2n),
      async prepare() {
        const prepared = await order.prepare();
        const calls = await getCalls(need(), prepared);
        // What the server has settled alone can't be refused any more.
        if (calls.length > 0) refuseDearer(order.confirmed, calls, getPrice?.(prepared));
        return { answer: prepared, calls };
      },
    });
    return { answer: answer as Answer, transactionResult: receipt ? toResult(receipt, config) : null };
  }

  /** For what always takes a transaction. */
  const send = async <Answer>(order: Order<Answer>, getCalls: GetCalls<Answer>, getPrice?: GetPrice<Answer>) =>
    (await pay(order, getCalls, getPrice)).transactionResult!;

  const collect = <Answer>(payout: Payout<Answer>, getCalls: GetCalls<Answer>) =>
    send({ ...payout, confirmed: nothing }, getCalls);

  /** For what the wallet does without the server. */
  const sendOwn = (id: string, title: string, getCalls: GetCalls<null>, confirmed = nothing) =>
    send({ id, title, confirmed, prepare: async () => null }, getCalls);

  /** For steps that end without a success screen. */
  async function forget(result: TransactionResult) {
    await need().payments.acknowledge();
    return result;
  }

  return {
    async executeTransaction<Answer extends SignedPayment>(order: Order<Answer>, isMysteryBox = false) {
      if (!tools) {
        // What the server settles alone needs no wallet.
        const answer = await order.prepare();
        if (answer.payment.tokenAddress) need();
        return { answer, transactionResult: null };
      }
      return pay(
        order,
        ({ library, config }, { payment, signedTransaction }) => {
          if (!payment.tokenAddress) return [];
          if (!signedTransaction) throw new Error('The server prepared no payment');
          return library.calls.executeTransaction(config, payment, signedTransaction, isMysteryBox);
        },
        ({ payment }) => payment,
      );
    },

    transferCoin: (to: string, amount: string, coin: Coin) =>
      sendOwn(
        `send ${amount} ${coin} ${to}`,
        priceString(amount, coin),
        ({ library, config }) => library.calls.transferCoin(config, to, amount, coin),
        { token: coin, amountWei: valueToWei(amount) },
      ),

    transferNFT: (to: string, tokenId: string) =>
      sendOwn(`send pet ${tokenId} ${to}`, '', ({ library, config, wallet }) =>
        library.calls.transferNFT(config, wallet.address, to, tokenId),
      ),

    collectReward: <Answer extends SignedPayout>(order: Payout<Answer>) =>
      collect(order, ({ library }, { signedTransaction }) => library.calls.collectReward(signedTransaction)),

    withdrawZLV: <Answer extends SignedPayout>(order: Payout<Answer>) =>
      collect(order, ({ library }, { signedTransaction }) => library.calls.withdrawZLV(signedTransaction)),

    stakeZLVP: <Answer extends SignedPayment>(order: Order<Answer>) =>
      send(
        order,
        ({ library, config }, { payment, signedTransaction }) =>
          library.calls.stakeZLVP(config, payment, signedTransaction!),
        ({ payment }) => payment,
      ),

    unstakeZLVP: () => sendOwn('unstake', '', ({ library, config }) => library.calls.unstakeZLVP(config)),

    depositZLVonVZLV: (amount: string) =>
      sendOwn(`deposit ${amount}`, priceString(amount, Coin.zlv), ({ library, config }) =>
        library.calls.depositZLVonVZLV(config, amount),
      ),

    openMysteryBox: (order: Payout<{ signedTransaction: SignedTransaction }>) =>
      collect(order, ({ library, config }, { signedTransaction }) =>
        library.calls.openMysteryBox(config, signedTransaction),
      ).then(forget),

    approvalNftsForMarketplace: () =>
      sendOwn('approve marketplace', '', ({ library, config }) =>
        library.calls.approvalNftsForMarketplace(config),
      ).then(forget),

    buyFromMarketPlace: (valuesStringified: string, priceWei: string) =>
      send(
        {
          id: `buy ${valuesStringified}`,
          title: priceString(valueFromWei(priceWei), Coin.zlv),
          confirmed: { token: Coin.zlv, amountWei: priceWei },
          prepare: async () => need().library.readSale(valuesStringified),
        },
        ({ library, provider, config, wallet }) =>
          library.calls.buyFromMarketPlace(provider, config, wallet.address, { valuesStringified, priceWei }),
        ({ price }) => ({ token: Coin.zlv, amountWei: price }),
      ),

    delistFromMarketPlace: (valuesStringified: string) =>
      sendOwn(`delist ${valuesStringified}`, '', ({ library, config }) =>
        library.calls.delistFromMarketPlace(config, valuesStringified),
      ),

    async getUserMysteryBoxes(): Promise<bigint[]> {
      const { library, provider, config, wallet } = need();
      return library.readMysteryBoxes(provider, config, wallet.address);
    },

    async isNFTApprovedForMarketplace(): Promise<boolean> {
      const { library, provider, config, wallet } = need();
      return library.readMarketplaceApproval(provider, config, wallet.address);
    },
  };
}
