import { type Contract, type HDNodeWallet, toQuantity, Wallet } from 'ethers';
import type { Chain } from '../chain/chain';
import { bnb, signPetPayment } from '../chain/sign';
import { createPlayer } from './account';
import { whitelistOf } from './admin';
import { addPrize } from './boxes';
import { type Duel, seedDuel } from './games/games';
import { type EntrySeed, setBalance } from './ledger';
import { placeOrder } from './orders';
import { addPet, Pet } from './pets';
import { photographPet } from './pictures';
import { recordsOf } from './records';
import { seedReferrals } from './referrals';
import { findPlayer, now, openSession, type Player } from './state';
import { type PostSeed, seedPastTasks, seedPost } from './tasks';
import type { World } from './world';

type PetSeed = Partial<
  Pick<Pet, 'name' | 'rank' | 'health' | 'level' | 'experience' | 'ageDays' | 'cooldownExpiresAt'>
>;

/** How a player is to be who doesn't exist yet: by default one who has played for a month. */
export type Seed = {
  /** False for somebody who has yet to make or import a wallet, and so can't have pets. */
  hasWallet?: boolean;
  /** In the wallet. */
  coins?: Parameters<Chain['fund']>[1];
  /** Balances that the server keeps, or their histories, newest first. */
  rewards?: number | EntrySeed[];
  gaming?: number | EntrySeed[];
  pets?: PetSeed[];
  /** Slugs of ranks that can be minted free once: because of the white list, or of opened boxes. */
  whitelist?: string[];
  prizes?: string[];
  /** What was shared today. */
  post?: PostSeed;
  /** Duels that wait for the player's turn; somebody who exists gets them, too. */
  duels?: Duel[];
  /** How many daily tasks were finished on former days. */
  pastTasks?: number;
  /** How many players have come by the player's invitation, or by a friend's. */
  referrals?: number;
} & Partial<Player>;

const month = 30 * 86_400_000;
const names = ['Biscuit', 'Shadow', 'Pepper', 'Sunny', 'Luna', 'Ziggy', 'Mochi'];
const somePets: PetSeed[] = [{ rank: 'rare', level: 4, experience: 150 }, { health: 35 }, { experience: 100 }];

const walletOf = recordsOf<Player, HDNodeWallet>(() => Wallet.createRandom());

/** Mints as the game does: one call, which the player sends. */
async function mintPets(world: World, player: Player, seeds: PetSeed[]) {
  const { state } = world;
  const { chain } = state;
  const creatorAddress = walletOf(player).address;
  const order = placeOrder({ state, player }, 'TokensMinted', ({ startTokenId }) => {
    for (const [index, seed] of [...seeds.entries()].toReversed()) {
      const origin = {
        name: names[index % names.length]!,
        rank: 'common',
        image: photographPet(state, index),
        creatorAddress,
      };
      const pet = Object.assign(new Pet(state, origin), seed);
      pet.tokenId = String(startTokenId + BigInt(index));
      addPet(state, pet);
    }
  });
  const call = await signPetPayment(chain, order, { tokenAddress: bnb, amountWei: '0' }, seeds.length);
  const contract = chain.contracts.pets.connect(walletOf(player).connect(chain.provider)) as Contract;
  await contract.getFunction('execTransaction')(...JSON.parse(call.execTransactionValuesStringified));
  await chain.provider.send('anvil_mine', [toQuantity(state.delays.blocks + 1)]);
  await world.catchUp();
}

/** Signs a player in, and brings somebody new to where the seed says. */
export async function signIn(world: World, seed: Seed) {
  const { state } = world;
  const {
    hasWallet = true,
    coins,
    rewards,
    gaming,
    pets = somePets,
    whitelist = [],
    prizes = [],
    post,
    duels = [],
    pastTasks,
    referrals,
    ...properties
  } = seed;
  const email = properties.email ?? `player${state.players.size + 1}@example.com`;
  const known = findPlayer(state, email);
  const player = Object.assign(known ?? createPlayer(state, email), properties);
  const { address, privateKey, mnemonic } = walletOf(player);
  if (!known) player.createdAt = properties.createdAt ?? new Date(now(state) - month).toISOString();
  if (!known && hasWallet) {
    player.walletAddress = address;
    await state.chain.fund(address, { BNB: 10, BUSD: 1000, ZLV: 20_000, ZLVP: 50_000, ...coins });
    for (let start = 0; start < pets.length; start += 100) {
      await mintPets(world, player, pets.slice(start, start + 100));
    }
  }
  for (const slug of whitelist) whitelistOf(player)[slug] = 1;
  for (const [index, slug] of prizes.entries()) addPrize(state, address, slug, String(index));
  if (!known && pastTasks) seedPastTasks(state, player, pastTasks);
  if (!known && post) seedPost(state, player, post);
  if (!known && referrals) seedReferrals(state, player, referrals);
  if (rewards !== undefined) setBalance(player, 'rewards', rewards);
  if (gaming !== undefined) setBalance(player, 'gaming', gaming);
  for (const duel of duels) seedDuel(state, player, duel);
  return { token: openSession(state, player), player, wallet: { privateKey, phrase: mnemonic?.phrase ?? '' } };
}
