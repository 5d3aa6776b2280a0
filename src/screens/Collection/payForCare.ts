import type { ApolloClient } from '@apollo/client';
import { GET_PETS_IN_BRIEF } from '@/api/documents/pets';
import { fetchRecord } from '@/api/requests';
import type { Pet } from '@/api/types';
import type { CareOperation } from '@/components/pets/PetCare/care';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import type { TransactionResult } from '@/contracts/transactionResult';
import type { usePayment } from '@/hooks/usePayment';
import type { PaymentOption } from '@/utils/prices';
import { careFlows } from './careFlows';

type Care = {
  operation: CareOperation;
  /** As the player has seen it. */
  pet: Pet;
  option: PaymentOption;
  healthPoints?: number;
  /** What the player confirmed. */
  title: string;
};

export type CareTools = { pay: ReturnType<typeof usePayment>; client: ApolloClient };
export type PaidCare = { payment: PaymentOption; transactionResult: TransactionResult | null };

/** Pays for a pet's care, unless it shows that the pet has had it meanwhile. */
export async function payForCare(
  { operation, pet, option, healthPoints, title }: Care,
  { pay, client }: CareTools,
): Promise<PaidCare> {
  const { createPayment, isDone } = careFlows[operation];
  const { answer, transactionResult } = await pay({
    id: [operation, pet.id, pet.rank, pet.level, pet.health].join(' '),
    title,
    option,
    isConverted: true,
    fetchOptions: () => fetchCarePayments(client, operation, { petId: pet.id, healthPoints }),
    mutation: createPayment,
    variables: { petId: pet.id, token: option.token, healthPoints },
    async look() {
      const { pets } = await fetchRecord(client, GET_PETS_IN_BRIEF, {});
      return pets.find(({ id }) => id === pet.id) ?? null;
    },
    isDone: now => !!now && isDone(pet, now),
  });
  return { payment: answer.payment, transactionResult };
}
