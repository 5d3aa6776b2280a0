import type { ConfirmedFee } from '../payments/transaction';

/** Of the configuration's gas figures, in percent. */
const USUAL = 100n;
/** What needs more than so many times the confirmed gas is a node's mistake, or its lie. */
const ABSURD = 10n;
/** In ms: a smaller lie doesn't stay either. */
const MEMORY = 600_000;

/** What calls need of those figures, as far as we know. */
let learnt = { need: USUAL, until: 0, from: '' };
const need = () => (performance.now() < learnt.until ? learnt.need : USUAL);

/** An estimate, with the air that nodes want in a transaction's limit. */
export const withAir = (gas: number) => (BigInt(gas) * need() * 5n) / 400n;

/** A fee can only be confirmed anew when the next estimate has learnt from a call that needs more gas than was thought. */
export function noteGasUse(gas: bigint, { wei, gasPrice }: ConfirmedFee) {
  const confirmed = BigInt(wei) / BigInt(gasPrice);
  if (gas <= confirmed || gas > confirmed * ABSURD || learnt.from === wei) return;
  learnt = { need: (need() * gas) / confirmed + 1n, until: performance.now() + MEMORY, from: wei };
}
