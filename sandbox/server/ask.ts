import { type DocumentNode, print } from 'graphql';
import type { ResultOf, VariablesOf } from '../../src/api/graphql';

export type Ask = ReturnType<typeof asPlayer>;

/** Asks the server at an address as the client does; a refusal throws its code. */
export function asPlayer(url: string, token = '') {
  return async <Document extends DocumentNode>(document: Document, variables?: VariablesOf<Document>) => {
    const response = await fetch(`${url}/graphql`, {
      method: 'POST',
      headers: { authorization: `Bearer ${token}` },
      body: JSON.stringify({ query: print(document), variables }),
    });
    const { data, errors } = await response.json();
    if (errors) throw new Error(errors[0].extensions?.code ?? errors[0].message);
    return data as ResultOf<Document>;
  };
}
