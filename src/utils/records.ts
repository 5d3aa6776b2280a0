type Plain = Record<string, unknown>;

const isRecord = (value: unknown): value is Plain => typeof value === 'object' && value !== null;

/** Deep equality of plain data: what JSON can hold. */
export function equal(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isRecord(a) || !isRecord(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every(key => Object.hasOwn(b, key) && equal(a[key], b[key]));
}

function without(record: unknown, [key, ...rest]: string[]): unknown {
  if (!isRecord(record) || key === undefined || !Object.hasOwn(record, key)) return record;
  const { [key]: value, ...others } = record;
  return rest.length ? { ...others, [key]: without(value, rest) } : others;
}

/** Equality but for some paths: a key, or a dotted path into nested records. */
export const isEqualExcept = (a: unknown, b: unknown, paths: string[] = []): boolean => {
  const stripped = (record: unknown) => paths.reduce((rest, path) => without(rest, path.split('.')), record);
  return equal(stripped(a), stripped(b));
};

/** Names for the keys of a table, to be written as `NAMES.KEY`. */
export const namesOf = <Name extends string>(table: Record<Name, unknown>) =>
  Object.fromEntries(Object.keys(table).map(name => [name, name])) as { [N in Name]: N };
