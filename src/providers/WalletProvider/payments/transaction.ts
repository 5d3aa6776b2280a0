/** What the wallet is to send; amounts in wei, as text. */
export type Call = { to: string; data: string; value: string };

/** What the player has confirmed for the fee of several calls together, in wei, and the gas price behind it. */
export type ConfirmedFee = { wei: string; gasPrice: string };

/** What is left of it; the last call may take all. */
export type FeeLimit = ConfirmedFee & { isLast: boolean };

/** Signed bytes. They can be sent any number of times and pay once. */
export type Attempt = { raw: string; hash: string; isCancel?: boolean };

/**
 * A transaction that may have left the device. Its attempts share the nonce, so that the chain takes only one of them:
 * each later one offers a higher fee.
 */
export type Transaction = {
  nonce: number;
  attempts: Attempt[];
  /** No attempt offers more. */
  highestFeeWei: string;
};

export type Receipt = { hash: string; blockNumber: number; isReverted: boolean; feeWei: string };

/** What the chain shows of a transaction. The receipts are read last, or a used nonce could be our own. */
export type Sight = { head: number; usedNonces: number; receipts: (Receipt | null)[] };

/** How a transaction ends. */
export type End =
  | { is: 'done' | 'reverted'; receipt: Receipt }
  /** Another transaction has its nonce: it will never be mined. */
  | { is: 'replaced' }
  /** Nobody has it, or the attempt that only frees the nonce was mined. */
  | { is: 'unsent' };

type Verdict =
  | End
  /** In a block that may still be dropped. */
  | { is: 'settling' }
  /** The nonce is used, but by none of our attempts as far as the node knows. */
  | { is: 'taken' }
  /** Not in a block: send it again. */
  | { is: 'out' };

/** One node may know of a used nonce some blocks before another knows the receipt. */
const SURE_BLOCKS = 30;

/** `takenSince` is the block at which the last verdicts began to be "taken". */
export function judge(
  { nonce, attempts }: Transaction,
  { head, usedNonces, receipts }: Sight,
  confirmations: number,
  takenSince = head,
): Verdict {
  const mined = receipts.findIndex(Boolean);
  const receipt = receipts[mined];
  if (receipt) {
    if (head - receipt.blockNumber + 1 < confirmations) return { is: 'settling' };
    if (attempts[mined]?.isCancel) return { is: 'unsent' };
    return { is: receipt.isReverted ? 'reverted' : 'done', receipt };
  }
  if (usedNonces <= nonce) return { is: 'out' };
  return { is: head - takenSince < Math.max(confirmations, SURE_BLOCKS) ? 'taken' : 'replaced' };
}

/** What a node says to signed bytes. */
export type Answer =
  /** It has them now, or had them before. */
  | 'taken'
  /** It won't pass them on; another one may have. */
  | 'refused'
  | 'too poor'
  | 'too cheap'
  /** No answer, or none about these bytes: they may be out. */
  | 'unclear';

const answers: [Answer, RegExp][] = [
  ['taken', /already (known|imported|exists)/],
  // Another transaction of the wallet holds the nonce, or the bytes are of no use to anybody.
  ['refused', /replacement|intrinsic gas|exceeds block gas|invalid (sender|chain)/],
  ['too poor', /insufficient funds/],
  ['too cheap', /underpriced|less than block base fee|fee cap/],
];

/** Nodes give their reasons in words only. A used nonce stays unclear: it may be our own. */
export function readAnswer(failure: unknown): Answer {
  const words = String(failure).toLowerCase();
  return answers.find(([, pattern]) => pattern.test(words))?.[0] ?? 'unclear';
}
