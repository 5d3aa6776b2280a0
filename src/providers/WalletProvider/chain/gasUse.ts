import type { ConfirmedFee } from '../payments/transaction';

/** What calls need of the configuration's gas figures, in percent, as far as we know. */
let need = 100n;
let noted: string | undefined;

/** An estimate, with the air that nodes want in a transaction's limit. */
export const withAir = (gas: number) => (BigInt(gas) * need * 5n) / 400n;

/** A fee can only be confirmed anew when the next estimate has learnt from a call that needs more gas than was thought. */
export function noteGasUse(gas: bigint, { wei, gasPrice }: ConfirmedFee) {
  const confirmed = BigInt(wei) / BigInt(gasPrice);
  if (gas <= confirmed || confirmed <= 0n || noted === wei) return;
  noted = wei;
  need = (need * gas) / confirmed + 1n;
}
