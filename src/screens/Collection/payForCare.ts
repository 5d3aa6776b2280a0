/*
 * Takes payment for one care of a pet, such as healing or reviving, and hands back the payment
 * used with its transaction result. Each try gets `pay` a price fetcher, a mutation and a holding:
 * a number that turns from 0n to 1n once the pet shows the care. The holding compares the pet as
 * the player saw it with a freshly fetched one, by the `isDone` rule of the care's flow.
 */
import type { ApolloClient } from '@apollo/client';
import { GET_PETS_IN_BRIEF } from '@/api/documents/pets';
import { fetchRecord } from '@/api/requests';
import type { Pet } from '@/api/types';
import type { CareOperation } from '@/components/pets/PetCare/care';
import { fetchCarePayments } from '@/components/pets/PetCare/careCheckouts';
import type { TransactionResult } from '@/contracts/transactionResult';
import type { usePayment } from '@/hooks/usePayment';
import { defineHoldings } from '@/providers/WalletProvider/charges/holdings';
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
type PaidCare = { payment: PaymentOption; transactionResult: TransactionResult | null };

type Seen = { operation: CareOperation; pet: Pick<Pet, 'id' | 'rank' | 'level' | 'health' | 'dead' | 'ageDead'> };

/** One care, once the pet shows it. */
const careOf = defineHoldings('care', async ({ client }, { operation, pet }: Seen) => {
  const { pets } = await fetchRecord(client, GET_PETS_IN_BRIEF, {});
  const now = pets.find(({ id }) => id === pet.id);
  // `BigInt(true)` is 1n and `BigInt(false)` is 0n, matching `since: 0n` below. A pet that is no
  // longer in the fetched list counts as 0n, so its absence is never taken for a care that was
  // done.
  return BigInt(!!now && careFlows[operation].isDone(pet, now));
});

/** Pays for a pet's care, unless it shows that the pet has had it meanwhile. */
export async function payForCare(
  { operation, pet, option, healthPoints, title }: Care,
  { pay, client }: CareTools,
): Promise<PaidCare> {
  const { id, rank, level, health, dead, ageDead } = pet;
  const { answer, transactionResult } = await pay({
    holdings: careOf(
      { operation, pet: { id, rank, level, health, dead, ageDead } },
      [operation, id, rank, level, health].join(' '),
    ),
    since: 0n,
    title,
    option,
    isConverted: true,
    // Asks for the prices with the same pet and health points as the mutation's variables, so that
    // both speak of the same care.
    fetchOptions: () => fetchCarePayments(client, operation, { petId: pet.id, healthPoints }),
    mutation: careFlows[operation].createPayment,
    variables: { petId: pet.id, token: option.token, healthPoints },
  });
  return { payment: answer.payment, transactionResult };
}
