import type { introspection_types as Types } from '../../src/api/graphql-env';

type Scalars = {
  ID: string;
  String: string;
  Int: number;
  Float: number;
  Boolean: boolean;
};

type Value<Type> = Type extends { kind: 'NON_NULL'; ofType: infer Inner }
  ? NonNullable<Value<Inner>>
  : Type extends { kind: 'LIST'; ofType: infer Inner }
    ? Value<Inner>[] | null | undefined
    : Type extends { name: infer Name }
      ? Named<Name> | null | undefined
      : never;

type Named<Name> = Name extends keyof Scalars ? Scalars[Name] : Name extends keyof Types ? Api<Name> : never;

type Optional<Fields> = { [Key in keyof Fields as undefined extends Fields[Key] ? Key : never]?: Fields[Key] } & {
  [Key in keyof Fields as undefined extends Fields[Key] ? never : Key]: Fields[Key];
};

/** A record of the schema, what a caller sends as one of its input objects, or the values of an enumeration. */
export type Api<Name extends keyof Types> = Types[Name] extends { enumValues: infer Values }
  ? Values
  : Types[Name] extends { fields: infer Fields }
    ? Optional<{ [Key in keyof Fields]: Fields[Key] extends { type: infer Type } ? Value<Type> : never }>
    : Types[Name] extends { inputFields: infer Fields extends { name: string; type: unknown }[] }
      ? Optional<{ [Field in Fields[number] as Field['name']]: Value<Field['type']> }>
      : never;

type Roots = Api<'Query'> & Api<'Mutation'>;

/** What a family of operations offers: one function for each root field. */
export type Resolvers<Context> = {
  [Field in keyof Roots]?: (args: never, context: Context) => Roots[Field] | Promise<Roots[Field]>;
};
