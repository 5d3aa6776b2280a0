import type { GamingEntry } from '@/api/enums';
import { type TextKey, textKey } from '@/i18n/i18n';
import type { BalanceEntry } from '@/navigation/routes';
import { type HeldBalanceKind, payouts } from '@/providers/HeldBalanceProvider/payouts';
import { balanceFromWei, commissionOf, valueFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { numberWithSign } from '@/utils/numbers';

type Wording = { coin: Coin; name: string; title: string; text: string };

/** The types name the payment whose texts a catalogue lacks. */
const gamingTexts = (type: GamingEntry) =>
  ({
    title: `wallet.gaming.transactionHistory.transactions.${type}.title`,
    text: `wallet.gaming.transactionHistory.transactions.${type}.text`,
  }) satisfies Record<string, TextKey>;

/** The balance's coin, and the texts of a type: in the history, and in its details. The server may know more types. */
function findWording(kind: HeldBalanceKind, type: string): Wording {
  if (kind === 'gaming') {
    const texts = gamingTexts(type as GamingEntry);
    return { coin: Coin.vzlv, name: texts.title, ...texts };
  }
  const reward = `wallet.transactions.reward.${type}`;
  return {
    coin: Coin.vzlvp,
    name: `wallet.rewards.transactionHistory.${type}`,
    title: `${reward}.title`,
    text: `${reward}.text`,
  };
}

/** An entry of a balance's history, as its row and its details show it. */
export function describeEntry(
  kind: HeldBalanceKind,
  { type, amountWei, unlockedWei }: BalanceEntry,
  isPending: boolean,
) {
  const status = isPending ? 'PENDING' : unlockedWei === undefined ? 'CONFIRMED' : 'UNLOCK';
  const sign = kind === 'rewards' && status !== 'UNLOCK' ? numberWithSign : String;
  const { valueShort, valueLong } = balanceFromWei(amountWei);
  const value = sign(valueShort);
  const isSpent = value.startsWith('-') && type !== payouts[kind].entryType;
  const { coin, name, title, text } = findWording(kind, type);
  return {
    status,
    value,
    /** For the details, which say what has become of each part of it. */
    exactValue: sign(valueLong),
    tone: isSpent ? 'primary' : isPending ? 'warning' : 'completed',
    coin,
    name: textKey(name) ?? 'wallet.transactions.reward.UNKNOWN.name',
    title: textKey(title) ?? 'wallet.transactions.reward.UNKNOWN.name',
    text: textKey(text) ?? 'wallet.transactions.reward.UNKNOWN.text',
  } as const;
}

/** A part of these is the game's. */
const WITH_COMMISSION = ['Withdraw', 'MysteryLikesGamePayment', 'MysteryLikesGameWin'];

/** In whole coins; none where there is no commission. */
export function readCommission({ type, amountWei }: BalanceEntry, percent: number | null | undefined) {
  if (!WITH_COMMISSION.includes(type)) return undefined;
  const wei = commissionOf(BigInt(amountWei.replace('-', '')), percent);
  return wei > 0n ? valueFromWei(wei) : undefined;
}
