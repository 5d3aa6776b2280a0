/** The outcome of one sent transaction. */
export type TransactionResult = {
  transactionId: string;
  /** In BNB, with all decimals. */
  transactionFee: string;
  /** With at most 8 decimals, and "BNB". */
  transactionFeeFormatted: string;
  explorerUrl: string;
};
