import type { refusal } from './refusal';

type Refusal = Parameters<typeof refusal>;

/** Makes an operation go wrong. */
export type Fault = {
  /** The operation's name or one of its root fields. */
  operation: string;
  /** How many requests it meets; all of them if absent. */
  times?: number;
  /** Milliseconds before anything else happens. */
  delay?: number;
  /** Answers a GraphQL error with this code. */
  code?: Refusal[0];
  /** Answers with this HTTP status. */
  status?: number;
  /**
   * "hang" never answers, "empty" answers neither data nor errors,
   * "drop" cuts the connection before anything was done, "lose" after it was done.
   */
  answer?: 'hang' | 'empty' | 'drop' | 'lose';
  /** Answers this, with nothing done. */
  value?: unknown;
} & NonNullable<Refusal[1]>;

/** Finds the fault that meets a request, and counts it. */
export function takeFault(faults: Fault[], names: string[]) {
  const fault = faults.find(({ operation, times }) => names.includes(operation) && times !== 0);
  if (fault?.times) fault.times--;
  return fault;
}
