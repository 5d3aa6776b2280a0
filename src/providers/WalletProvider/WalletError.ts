/**
 * Why nothing was paid:
 * - `INSUFFICIENT_FUNDS`: the wallet can't cover the amount and the fee;
 * - `UNPREDICTABLE_GAS_LIMIT`: the contract would refuse the call, so it was never sent;
 * - `PRICE_RISEN`: more is asked now than the player has confirmed;
 * - `PAYMENT_PENDING`: another payment comes first, maybe in another window, and this one was never sent;
 * - `CHARGE_PENDING`: nobody knows yet whether it was paid, and a notice will tell;
 * - `CHARGE_TOLD`: a notice tells how an earlier purchase has ended, and nothing more was bought;
 * - `NOT_CHARGED`: the server has never heard of the purchase, or couldn't make it;
 * - `NO_ANSWER`: the chain is out of reach;
 * - `TRANSACTION_FAILED`: the contract refused the call, or another transaction took its place;
 * - `UNSAFE_REQUEST`: the server asks for something that isn't the game's, or that the player hasn't confirmed.
 */
export type WalletErrorCode =
  | 'INSUFFICIENT_FUNDS'
  | 'UNPREDICTABLE_GAS_LIMIT'
  | 'PRICE_RISEN'
  | 'PAYMENT_PENDING'
  | 'CHARGE_PENDING'
  | 'CHARGE_TOLD'
  | 'NOT_CHARGED'
  | 'NO_ANSWER'
  | 'TRANSACTION_FAILED'
  | 'UNSAFE_REQUEST';

export class WalletError extends Error {
  readonly code: WalletErrorCode;
  /** The contract's own words. */
  readonly reason: string | undefined;
  /** Of the payment on the chain that ended so; there is none for what was never sent. */
  readonly key: number | undefined;

  constructor(code: WalletErrorCode, reason?: string, key?: number) {
    super(reason ? `${code}: ${reason}` : code);
    this.name = 'WalletError';
    this.code = code;
    this.reason = reason;
    this.key = key;
  }
}

/** `CHARGE_PENDING` for what a balance pays; the notice that tells its end has the same id. */
export class PendingChargeError extends WalletError {
  readonly id: string;

  constructor(id: string) {
    super('CHARGE_PENDING');
    this.id = id;
  }
}
