/*
 * Looks up the sheet that belongs to a care operation and hands it the other props unchanged.
 */
import type { ComponentType } from 'react';
import type { CareOperation, CareSheetProps } from './care';
import { ModalChooseAmountOfHealUp } from './ModalChooseAmountOfHealUp';
import { ModalNFTisAgeDead } from './ModalNFTisAgeDead';
import { ModalNFTisDead } from './ModalNFTisDead';
import { ModalNFTLevelUp } from './ModalNFTLevelUp';
import { ModalNFTRankUp } from './ModalNFTRankUp';

/**
 * The Record type makes a new CareOperation without a sheet a compile error. The sheets share
 * CareSheetProps, which is why one spread can serve whichever is picked.
 */
const sheets: Record<CareOperation, ComponentType<CareSheetProps>> = {
  ageRevive: ModalNFTisAgeDead,
  revive: ModalNFTisDead,
  healUp: ModalChooseAmountOfHealUp,
  rankUp: ModalNFTRankUp,
  levelUp: ModalNFTLevelUp,
};

/** Explains one kind of care for a pet, and leads to its checkout. */
export function CareSheet({ operation, ...props }: CareSheetProps & { operation: CareOperation }) {
  // Another operation gives another component type, so React mounts the new sheet afresh and drops
  // the state of the former.
  const Sheet = sheets[operation];
  return <Sheet {...props} />;
}
