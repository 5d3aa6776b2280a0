import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { mutate } from '@/api/requests';

/** Sends an order. The server answers false for what it hasn't done: a failure, too. */
export async function carryOut<Variables extends OperationVariables>(
  client: ApolloClient,
  order: TypedDocumentNode<Record<string, boolean>, Variables>,
  variables: NoInfer<Variables>,
) {
  const [isDone] = Object.values(await mutate(client, order, variables));
  if (!isDone) throw new Error('The server has not done it');
}
