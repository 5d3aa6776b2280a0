import { type EthersError, isError } from 'ethers/utils';
import { WalletError } from '../WalletError';

/** The exchange would take more than was confirmed, or give less; after a while, the confirmation doesn't count. */
const RISEN = /EXCESSIVE_INPUT_AMOUNT|INSUFFICIENT_OUTPUT_AMOUNT|EXPIRED/;

const SILENCE = ['TIMEOUT', 'NETWORK_ERROR', 'SERVER_ERROR'];

/** Fails with what a node has said, but not with its whole message: that quotes the question, and would end in the log. */
export function shorten(error: Partial<EthersError> & { reason?: string | null }): never {
  const { code = '', shortMessage, reason } = error;
  // For a lost connection, browsers have no code.
  if (SILENCE.includes(code) || error instanceof TypeError) throw new WalletError('NO_ANSWER', shortMessage);
  throw shortMessage ? Object.assign(new Error(shortMessage), { reason }) : error;
}

/** The same in the words that the screens know, where a contract would refuse a call. */
export function explain(error: EthersError): never {
  if (isError(error, 'INSUFFICIENT_FUNDS')) throw new WalletError('INSUFFICIENT_FUNDS');
  const isRefusal =
    isError(error, 'CALL_EXCEPTION') &&
    (error.data !== null || /revert|allowance|always failing/i.test(error.info?.error?.message));
  if (!isRefusal) shorten(error);
  const code = RISEN.test(error.reason ?? '') ? 'PRICE_RISEN' : 'UNPREDICTABLE_GAS_LIMIT';
  throw new WalletError(code, error.reason ?? undefined);
}
