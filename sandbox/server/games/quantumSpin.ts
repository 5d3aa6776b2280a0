import { createHash, randomInt, randomUUID } from 'node:crypto';
import { enterGaming } from '../ledger';
import { one, paged, recordsOf, wei } from '../records';
import { type Context, type Player, signedIn, timestamp } from '../state';
import type { Api, Resolvers } from '../types';

type Paging = { paginationInput: Api<'PaginationInput'> };

const spinPrice = wei(10);
const prizes = [0, 5, 10, 15, 25, 100].map((amount, index): Api<'QuantumSpinPrize'> => ({
  chance: one([30, 30, 20, 12, 7, 1], index),
  zlvAmountWei: wei(amount),
  backgroundColor: one(['#7c5cff', '#2bb673', '#ff8a3d'], index),
  borderColor: '#ffffff',
}));
const spins = recordsOf<Player, Api<'QuantumSpinGame'>[]>(() => []);

function drawPrize() {
  let rest = randomInt(100);
  return prizes.find(({ chance }) => (rest -= chance) < 0)!;
}

const spinHash = (id: string) => createHash('sha256').update(id).digest('hex');

export const quantumSpin = {
  quantumSpinGameConfig: () => ({
    spinPriceZlvAmountWei: spinPrice,
    pregeneratedHashesCount: 10_000_000,
    globalSeed: spinHash('seed'),
    twitterBlockPostUrl: 'https://social.example/post',
  }),
  quantumSpinGamePrizes: () => prizes,
  quantumSpinGameSpin(_, context) {
    enterGaming(context, 'QuantumSpin', -BigInt(spinPrice));
    const { zlvAmountWei } = drawPrize();
    if (zlvAmountWei !== '0') enterGaming(context, 'QuantumSpinReward', BigInt(zlvAmountWei));
    const id = randomUUID();
    const spin = { id, zlvAmountWei, hash: spinHash(id), date: timestamp(context.state) };
    spins(signedIn(context)).unshift(spin);
    return spin;
  },
  quantumSpinGamesLastGames: (_, { state }) =>
    [...state.players.values()]
      .flatMap(player => spins(player))
      .toSorted((a, b) => b.date.localeCompare(a.date))
      .slice(0, 10),
  quantumSpinGameHistory: ({ paginationInput }: Paging, context) => paged(spins(signedIn(context)), paginationInput),
} satisfies Resolvers<Context>;
