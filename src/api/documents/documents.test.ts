import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import {
  buildSchema,
  type DocumentNode,
  type FieldNode,
  getNullableType,
  type GraphQLObjectType,
  type GraphQLOutputType,
  isListType,
  isObjectType,
  Kind,
  type OperationDefinitionNode,
  type SelectionSetNode,
  TypeInfo,
  visit,
  visitWithTypeInfo,
} from 'graphql';
import { createCache } from '@/api/client/cache';

const documents = readdirSync(__dirname)
  .filter(file => !file.includes('.test.'))
  .flatMap(file => Object.entries<DocumentNode>(require(`./${file}`)));
const operationOf = ({ definitions }: DocumentNode) => definitions[0] as OperationDefinitionNode;
const schema = buildSchema(readFileSync(join(__dirname, '../schema.graphql'), 'utf8'));

/** What a document may not hold, though the schema allows it. */
function unusualParts(document: DocumentNode) {
  const found: string[] = [];
  const note = ({ kind }: { kind: string }) => void found.push(kind);
  visit(document, {
    Directive: note,
    FragmentSpread: note,
    InlineFragment: note,
    VariableDefinition: ({ defaultValue }) => void (defaultValue && found.push('default')),
    Argument: ({ value }) => void (value.kind !== Kind.VARIABLE && found.push('literal')),
    Field: ({ alias }) => void (alias && found.push('alias')),
    SelectionSet({ selections }) {
      const names = selections.map(selection => selection.kind === Kind.FIELD && selection.name.value);
      if (new Set(names).size < names.length) found.push('repeated field');
    },
  });
  return document.definitions.length === 1 ? found : [...found, 'several definitions'];
}

test('every document keeps to one plain form', () => {
  const problems = documents.flatMap(([name, document]) =>
    unusualParts(document).map(problem => `${name}: ${problem}`),
  );
  expect(problems).toEqual([]);
});

test('the schema holds nothing that no document reads', () => {
  const read = new Set<string>();
  const types = new TypeInfo(schema);
  const field = () => void read.add(`${types.getParentType()?.name}.${types.getFieldDef()?.name}`);
  for (const [, document] of documents) visit(document, visitWithTypeInfo(types, { Field: field }));
  const offered = Object.values(schema.getTypeMap())
    .filter(type => isObjectType(type) && !type.name.startsWith('__'))
    .flatMap(type => Object.keys((type as GraphQLObjectType).getFields()).map(name => `${type.name}.${name}`));
  expect(offered.filter(name => !read.has(name))).toEqual([]);
});

test('only some operations share their name', () => {
  const names = documents.map(([, document]) => operationOf(document).name!.value);
  const repeated = names.filter((name, index) => names.indexOf(name) !== index);
  expect(repeated.toSorted().join(' ')).toBe(`ExchangeRates ${'Mutation '.repeat(6)}Query Query Query`);
});

/** An answer in which all records of a type are the same one, so that they meet in the cache. */
function example(type: GraphQLOutputType, selection: SelectionSetNode | undefined): unknown {
  const inner = getNullableType(type);
  if (isListType(inner)) return [example(inner.ofType, selection)];
  if (!isObjectType(inner)) return '1';
  const fields = (selection?.selections ?? []) as FieldNode[];
  const values = fields.map(({ name, selectionSet }) => [
    name.value,
    example(inner.getFields()[name.value]!.type, selectionSet),
  ]);
  return { __typename: inner.name, ...Object.fromEntries(values) };
}

test('no answer takes fields of another one out of the cache', () => {
  const queries = documents.filter(([, document]) => operationOf(document).operation === 'query');
  const cache = createCache();
  for (const [, query] of queries) {
    cache.writeQuery({ query, data: example(schema.getQueryType()!, operationOf(query).selectionSet) as object });
  }
  const torn = queries.filter(
    ([, query]) => !cache.diff({ query, optimistic: false, returnPartialData: true }).complete,
  );
  expect(torn.map(([name]) => name)).toEqual([]);
});
