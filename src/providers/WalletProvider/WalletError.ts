/**
 * Why nothing was paid:
 * - `INSUFFICIENT_FUNDS`: the wallet can't cover the amount and the fee;
 * - `UNPREDICTABLE_GAS_LIMIT`: the contract would refuse the call, so it was never sent;
 * - `PRICE_RISEN`: more is asked now than the player has confirmed;
 * - `PAYMENT_PENDING`: another payment of this wallet isn't confirmed yet;
 * - `CHARGE_PENDING`: nobody knows yet whether the server has taken the money from a balance;
 * - `TRANSACTION_FAILED`: the contract refused the call, or another transaction took its place;
 * - `UNSAFE_REQUEST`: the server asks for something that isn't the game's, or that the player hasn't confirmed.
 */
export type WalletErrorCode =
  | 'INSUFFICIENT_FUNDS'
  | 'UNPREDICTABLE_GAS_LIMIT'
  | 'PRICE_RISEN'
  | 'PAYMENT_PENDING'
  | 'CHARGE_PENDING'
  | 'TRANSACTION_FAILED'
  | 'UNSAFE_REQUEST';

export class WalletError extends Error {
  readonly code: WalletErrorCode;
  /** The contract's own words. */
  readonly reason: string | undefined;

  constructor(code: WalletErrorCode, reason?: string) {
    super(reason ? `${code}: ${reason}` : code);
    this.name = 'WalletError';
    this.code = code;
    this.reason = reason;
  }
}
