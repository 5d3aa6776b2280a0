import { sessionEnded } from '@/api/session';
import type { Pet } from '@/api/types';
import { FULL_HEALTH, missingHealth } from '@/components/pets/PetCare/useHealUpAmount';
import { i18n } from '@/i18n/i18n';
import type { PetHealEntry } from '@/navigation/routes';
import type { PlayContextValue } from '@/providers/PlayProvider/PlayProvider';
import { reloadPets } from '@/providers/PlayProvider/reloadPets';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { isGraphqlError } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import { careFlows } from './careFlows';
import { type CareTools, payForCare } from './payForCare';

type Entry = PetHealEntry & { paymentOption: PaymentOption };

type State = {
  entries: Entry[];
  /** A pass has ended, and not all pets were fed. */
  hasFailed: boolean;
  /** One of them costs more than was confirmed: feeding it again would fail again. */
  hasRisen: boolean;
};

export type RunTools = CareTools & Pick<PlayContextValue, 'refetchPets'>;

type HealingRun = ReturnType<typeof createRun>;

/** The run that is under way, whether its screen is open or not. */
let running: HealingRun | undefined;

const isRisen = (failure: unknown) => failure instanceof WalletError && failure.code === 'PRICE_RISEN';

/** Never fails. */
async function heal(entry: Entry, tools: RunTools, onRisen: () => void): Promise<Entry> {
  const { pet, paymentOption } = entry;
  try {
    const { payment, transactionResult } = await payForCare(
      {
        operation: 'healUp',
        pet,
        option: paymentOption,
        healthPoints: missingHealth(pet.health),
        title: i18n.t(careFlows.healUp.checkout.transaction, { name: pet.name }),
      },
      tools,
    );
    const fed = { ...pet, health: FULL_HEALTH };
    return { ...entry, pet: fed, state: 'finished', paymentOption: payment, transactionResult };
  } catch (failure) {
    Console.error('[HealingRun]', failure);
    if (isRisen(failure)) onRisen();
    if (!isGraphqlError(failure, 'PET_WRONG_STATE')) return { ...entry, state: 'error' };
    const now = (await reloadPets(tools))?.pets.find(({ id }) => id === pet.id);
    return { ...entry, pet: now ?? pet, state: now?.health === FULL_HEALTH ? 'finished' : 'error' };
  }
}

function createRun(pets: Pet[], prices: PaymentOption[]) {
  const listeners = new Set<() => void>();
  let state: State = {
    entries: pets.map((pet, index) => ({
      pet,
      healthToRestore: missingHealth(pet.health),
      state: 'initial',
      paymentOption: prices[index]!,
    })),
    hasFailed: false,
    hasRisen: false,
  };
  const set = (changes: Partial<State>) => {
    state = { ...state, ...changes };
    for (const listener of listeners) listener();
  };
  const setEntry = (index: number, entry: Entry) =>
    set({ entries: state.entries.map((other, place) => (place === index ? entry : other)) });

  const run = {
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getState: () => state,
    /** Feeds the pets one after another that are in this state. It ends early when the player signs out. */
    async healAll(tools: RunTools, from: PetHealEntry['state']) {
      if (running) return;
      running = run;
      const end = sessionEnded.subscribe(() => {
        running = undefined;
      });
      set({ hasFailed: false, hasRisen: false });
      for (const [index, entry] of state.entries.entries()) {
        if (running !== run) break;
        if (entry.state !== from) continue;
        setEntry(index, { ...entry, state: 'loading' });
        setEntry(index, await heal(entry, tools, () => set({ hasRisen: true })));
      }
      end.unsubscribe();
      if (running !== run) return;
      running = undefined;
      set({ hasFailed: state.entries.some(entry => entry.state === 'error') });
      void tools.refetchPets(true);
    },
  };
  return run;
}

/** The run that is under way, or a new one: only one feeds at a time. */
export const openRun = (pets: Pet[], prices: PaymentOption[]): HealingRun => running ?? createRun(pets, prices);
