import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { mutate } from '@/api/requests';
import type { SignedPayment } from '@/api/types';
import type { Order } from '@/providers/WalletProvider/types';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { within } from '@/utils/delays';

/** A server that says nothing for so long has lost the answer. */
const LONGEST_WAIT = 60_000;

type Payment<Data, Variables> = Pick<Order<unknown>, 'id' | 'title' | 'confirmed'> & {
  /** Its one field answers the payment that the server prepared. */
  mutation: TypedDocumentNode<Data, Variables>;
  variables: NoInfer<Variables>;
  isMysteryBox?: boolean;
};

/**
 * Pays for whatever the server prices, once for each `id`:
 *
 *     const pay = usePayment();
 *     const { answer, transactionResult } = await pay({
 *       id: `feed ${petId} ${healthPoints}`,
 *       title: t('detailedPet.health.checkoutHealUp.transaction', { name }),
 *       confirmed: { token, amountWei, isConverted: true },
 *       mutation: CREATE_HEALUP_PAYMENT,
 *       variables: { petId, token, healthPoints },
 *     });
 */
export function usePayment() {
  const client = useApolloClient();
  const { executeTransaction } = useWallet();
  return <Data extends Record<string, SignedPayment>, Variables extends OperationVariables>({
    id,
    title,
    confirmed,
    mutation,
    variables,
    isMysteryBox,
  }: Payment<Data, Variables>) =>
    executeTransaction(
      {
        id,
        title,
        confirmed,
        async prepare() {
          const answer = await within(LONGEST_WAIT, mutate(client, mutation, variables));
          if (!answer) throw new Error(`No answer: ${id}`);
          return Object.values(answer)[0] as Data[keyof Data];
        },
      },
      isMysteryBox,
    );
}
