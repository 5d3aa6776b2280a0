import { useState } from 'react';
import { inputNumberFormatter, isBiggerThanMax, valueToWei } from '@/utils/amounts';

/** What an amount must not be, and what the player then reads. */
type Rule = { isBroken: boolean | ((wei: bigint) => boolean); error: string };

type Options = {
  /** What the field holds at first. */
  initial?: string;
  /** What it holds, where the caller keeps that: the field tells of every change. */
  value?: string;
  /** What an empty field says. */
  missing: string;
  /** What "5." says; without a text it counts as 5. */
  unfinished?: string;
  /** In the order in which they are told: only the first broken one is. */
  rules: Rule[];
};

export type AmountEntry = ReturnType<typeof useAmount>;

/** An amount of tokens as it is typed, and in wei. */
export function useAmount({ initial = '', value, missing, unfinished, rules }: Options) {
  const [typed, setText] = useState(initial);
  const text = value ?? typed;
  const [isTouched, setIsTouched] = useState(false);
  const wei = BigInt(valueToWei(text));

  const isBroken = (rule: Rule) => (typeof rule.isBroken === 'function' ? rule.isBroken(wei) : rule.isBroken);
  const wrong = !text ? missing : (text.endsWith('.') && unfinished) || rules.find(isBroken)?.error;

  return {
    /** As it stands in the field; a balance that was put in keeps all its decimals. */
    text,
    wei,
    /** What is wrong, whether the player has been there or not. */
    problem: wrong,
    /** The same to be shown: nothing before the player has been in the field. */
    error: isTouched ? wrong : undefined,
    isReady: !wrong && Boolean(wei),
    /** Keeps what can be read of a typed text, and answers what the field holds now. */
    type(entry: string) {
      setIsTouched(true);
      const cleaned = inputNumberFormatter(entry);
      if (isBiggerThanMax(cleaned)) return text;
      setText(cleaned);
      return cleaned;
    },
    /** Puts in a balance or a quick amount as it is. */
    set(amount: string) {
      setIsTouched(true);
      setText(amount);
    },
    /** Shows what is wrong, as when the field is left. */
    check: () => setIsTouched(true),
    reset() {
      setIsTouched(false);
      setText(initial);
    },
  };
}
