/*
 * Puts the client's GraphQL documents to the sandbox server. They are loaded once, on import, with
 * their export names as labels. The first test compares their root fields with the resolvers and
 * needs no server. The second starts a server on the chain that `beforeAll` has made, posts the
 * documents one by one with variables derived from the schema, and gathers the names of those that
 * got no proper answer. The server is closed before `afterAll` stops the chain under it.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import {
  type DocumentNode,
  type FieldNode,
  getNullableType,
  type GraphQLInputType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  type OperationDefinitionNode,
  print,
  typeFromAST,
} from 'graphql';
import { type Chain, startChain } from '../chain/chain';
import { resolvers, schema } from './api';
import { openControl } from './control';
import { startServer } from './server';

const folder = join(__dirname, '../../src/api/documents');
const documents = readdirSync(folder)
  .filter(file => !file.includes('.test.'))
  .flatMap(file => Object.entries<DocumentNode>(require(join(folder, file))));

/** Something that fits the type; whatever may be absent is. */
function example(type: GraphQLInputType): unknown {
  // Nullability is stripped first, as the checks below look at the bare type. A list gets one
  // element, an input object its required fields alone, and a scalar outside the table, such as
  // ID, the text '1'.
  const inner = getNullableType(type);
  if (isListType(inner)) return [example(inner.ofType)];
  if (isEnumType(inner)) return inner.getValues()[0]!.name;
  if (isInputObjectType(inner)) {
    const required = Object.values(inner.getFields()).filter(field => isNonNullType(field.type));
    return Object.fromEntries(required.map(field => [field.name, example(field.type)]));
  }
  return { Boolean: true, Int: 1, Float: 1 }[String(inner)] ?? '1';
}

function exampleVariables({ definitions }: DocumentNode) {
  // The operation has to be the first definition; a document that began with a fragment would
  // break here.
  const { variableDefinitions = [] } = definitions[0] as OperationDefinitionNode;
  return Object.fromEntries(
    variableDefinitions.map(({ variable, type }) => {
      const found = typeFromAST(schema, type as never) as GraphQLInputType;
      return [variable.name.value, isNonNullType(found) ? example(found) : null];
    }),
  );
}

const rootFields = ({ definitions }: DocumentNode) =>
  (definitions[0] as OperationDefinitionNode).selectionSet.selections.map(field => (field as FieldNode).name.value);

let chain: Chain;
beforeAll(async () => {
  chain = await startChain();
}, 60_000);
afterAll(() => chain.stop());

test('every operation has somebody who answers it', () => {
  const fields = documents.flatMap(([, document]) => rootFields(document));
  expect(fields.filter(field => !(field in resolvers))).toEqual([]);
});

test('every document is answered, or refused with a reason', async () => {
  const { url, close } = await startServer(chain);
  const { signIn } = openControl(url);
  const unanswered: string[] = [];
  for (const [name, document] of documents) {
    // A new session each time, so no document depends on what the last one did to its session. As
    // an admin, the player also gets past full maintenance.
    const { token } = await signIn({ email: 'admin@example.com', role: 'ADMIN' });
    const body = JSON.stringify({ query: print(document), variables: exampleVariables(document) });
    const headers = { authorization: `Bearer ${token}` };
    const { data, errors = [] } = await (await fetch(`${url}/graphql`, { method: 'POST', headers, body })).json();
    // An error with a code counts as a refusal and passes; one without a code is a crash or an
    // invalid query.
    const broken = errors.find((error: { extensions?: { code?: string } }) => !error.extensions?.code);
    if (broken || (!data && !errors.length)) unanswered.push(`${name}: ${broken?.message}`);
  }
  await close();
  expect(unanswered).toEqual([]);
}, 120_000); // on a busy machine
