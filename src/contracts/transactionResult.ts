/** The outcome of one sent transaction. */
export type TransactionResult = {
  transactionId: string;
  /** In BNB. */
  transactionFee: string;
  transactionFeeFormatted: string;
  explorerUrl: string;
};
