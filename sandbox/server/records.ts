import { randomUUID } from 'node:crypto';
import type { Api } from './types';

/** A family's own records of a player or of the whole server, made when they are first asked for. */
export function recordsOf<Owner extends object, Records>(create: (owner: Owner) => Records) {
  const kept = new WeakMap<Owner, Records>();
  return (owner: Owner) => {
    const records = kept.get(owner) ?? create(owner);
    kept.set(owner, records);
    return records;
  };
}

export const many = <Item>(count: number, create: (index: number) => Item) =>
  Array.from({ length: count }, (_, index) => create(index));

export const one = <Item>(items: readonly Item[], index: number) => items[index % items.length]!;

export const wei = (amount: number) => (BigInt(Math.round(amount * 1e6)) * 10n ** 12n).toString();

export function paged<Item>(items: Item[], input: Api<'PaginationInput'>) {
  const currentPage = input.page ?? 1;
  const itemsPerPage = input.limit ?? 10;
  const shown = items.slice((currentPage - 1) * itemsPerPage, currentPage * itemsPerPage);
  const totalPages = Math.ceil(items.length / itemsPerPage);
  return {
    items: shown,
    meta: { itemCount: shown.length, totalItems: items.length, itemsPerPage, totalPages, currentPage },
  };
}

export const record = (at: string) => ({ id: randomUUID(), updatedAt: at, createdAt: at });
