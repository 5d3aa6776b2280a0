type Plain = Record<string, unknown>;

const isRecord = (value: unknown): value is Plain => typeof value === 'object' && value !== null;

/** Deep equality of plain data: what JSON can hold. */
export function equal(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isRecord(a) || !isRecord(b) || Array.isArray(a) !== Array.isArray(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every(key => Object.hasOwn(b, key) && equal(a[key], b[key]));
}

const idOf = (value: unknown) => (isRecord(value) ? value.id : undefined);

/** Plain data equal to `next`, made of what `previous` already holds: who compares by identity sees what changed. */
export function reuse<Value>(previous: unknown, next: Value): Value {
  if (previous === next || !isRecord(previous) || !isRecord(next)) return next;
  if (Array.isArray(previous) !== Array.isArray(next)) return next;
  const known = Array.isArray(previous) ? new Map(previous.map(item => [idOf(item), item])) : undefined;
  const reused = Object.entries(next).map(([key, value]) => {
    const counterpart = idOf(value) === undefined ? previous[key] : (known?.get(idOf(value)) ?? previous[key]);
    return [key, reuse(counterpart, value)] as const;
  });
  const isEqual =
    reused.length === Object.keys(previous).length &&
    reused.every(([key, value]) => Object.hasOwn(previous, key) && Object.is(value, previous[key]));
  if (isEqual) return previous as Value;
  return (Array.isArray(next) ? reused.map(([, value]) => value) : Object.fromEntries(reused)) as Value;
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
