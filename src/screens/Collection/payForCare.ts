import type { Pet } from '@/api/types';
import type { CareOperation } from '@/components/pets/PetCare/care';
import type { TransactionResult } from '@/contracts/transactionResult';
import type { usePayment } from '@/hooks/usePayment';
import type { PlayContextValue } from '@/providers/PlayProvider/PlayProvider';
import { reloadPets } from '@/providers/PlayProvider/reloadPets';
import { WalletError } from '@/providers/WalletProvider/WalletError';
import { isGraphqlError, isSessionOver } from '@/utils/graphqlErrors';
import type { PaymentOption } from '@/utils/prices';
import { careFlows } from './careFlows';

type Care = {
  operation: CareOperation;
  /** As it was last loaded. */
  pet: Pet;
  option: PaymentOption;
  healthPoints?: number;
  /** What the player confirmed. */
  title: string;
};

export type CareTools = { pay: ReturnType<typeof usePayment>; refetchPets: PlayContextValue['refetchPets'] };
export type PaidCare = { payment: PaymentOption; transactionResult: TransactionResult | null };

/** Care that a balance may have been charged for, although the answer was lost: with the pet as it was before. */
const unclear = new Map<string, Pet>();

/** A refusal says that nothing was charged; a lost connection or a broken server says nothing. */
const isRefused = (failure: unknown) => {
  const code = isGraphqlError(failure)?.extensions?.code;
  return (code && code !== 'INTERNAL_SERVER_ERROR') || failure instanceof WalletError || isSessionOver(failure);
};

/** Pays for a pet's care once, whatever is lost on the way. It fails only when nothing is known to have been paid. */
export async function payForCare(
  { operation, pet, option, healthPoints, title }: Care,
  tools: CareTools,
): Promise<PaidCare> {
  const { createPayment, isDone } = careFlows[operation];
  const care = `${operation} ${pet.id}`;
  const charged = { payment: option, transactionResult: null };
  const findPet = async () => (await reloadPets(tools))?.pets.find(({ id }) => id === pet.id);

  const before = unclear.get(care);
  if (before) {
    const now = await findPet();
    if (!now) throw new Error(`Nobody knows yet whether this was paid: ${care}`);
    unclear.delete(care);
    if (isDone(before, now)) return charged;
  }
  try {
    const { answer, transactionResult } = await tools.pay({
      id: [care, pet.rank, pet.level, pet.health, healthPoints].join(' '),
      title,
      confirmed: { token: option.token, amountWei: option.amountWei ?? '0', isConverted: true },
      mutation: createPayment,
      variables: { petId: pet.id, token: option.token, healthPoints },
    });
    return { payment: answer.payment, transactionResult };
  } catch (failure) {
    if (option.tokenAddress || isRefused(failure)) throw failure;
    unclear.set(care, pet);
    const now = await findPet();
    if (!now || !isDone(pet, now)) throw failure;
    unclear.delete(care);
    return charged;
  }
}
