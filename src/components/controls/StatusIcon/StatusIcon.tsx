import Confirmed from '@assets/marks/CONFIRMED.svg';
import Failed from '@assets/marks/FAILED.svg';
import Pending from '@assets/marks/PENDING.svg';
import type { FC } from 'react';
import { iconSize } from '@/components/controls/Icon/Icon';

const marks: Partial<Record<string, FC<{ width: number; height: number }>>> = {
  CONFIRMED: Confirmed,
  PENDING: Pending,
  UNLOCK: Pending,
  FAILED: Failed,
};

/** The state of a transaction. */
export function StatusIcon({ slug }: { slug: string | null | undefined }) {
  const Mark = marks[slug ?? ''];
  return Mark ? <Mark width={iconSize.default} height={iconSize.default} /> : null;
}
