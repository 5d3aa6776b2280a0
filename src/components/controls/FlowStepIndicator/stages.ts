import { namesOf } from '@/utils/records';

export type Fill = `${number}%`;
type Stage = {
  /** The segment, counted from 1, that the screen may fill itself. */
  customFillIndex: number;
  fill: Fill[];
};

export const mintNFTstages = {
  STEP_ONE: { customFillIndex: 1, fill: ['100%', '0%', '0%'] },
  STEP_TWO: { customFillIndex: 2, fill: ['100%', '0%', '0%'] },
  STEP_THREE: { customFillIndex: 3, fill: ['100%', '100%', '100%'] },
} satisfies Record<string, Stage>;

export const shareInSocialMediaStages = {
  STEP_ONE: { customFillIndex: 1, fill: ['100%', '0%'] },
  STEP_TWO: { customFillIndex: 2, fill: ['100%', '100%'] },
} satisfies Record<string, Stage>;

export const stakingStages = {
  STEP_ONE: { customFillIndex: 1, fill: ['100%', '0%', '0%'] },
  STEP_TWO: { customFillIndex: 2, fill: ['100%', '0%', '0%'] },
  STEP_THREE: { customFillIndex: 3, fill: ['100%', '100%', '0%'] },
  STEP_FOUR: { customFillIndex: 3, fill: ['100%', '100%', '100%'] },
} satisfies Record<string, Stage>;

export const stakingAddMore = {
  STEP_ONE: { customFillIndex: 1, fill: ['100%', '0%'] },
  STEP_TWO: { customFillIndex: 2, fill: ['100%', '100%'] },
} satisfies Record<string, Stage>;

export const marketplaceCreateOrder = {
  STEP_ONE: { customFillIndex: 1, fill: ['0%', '0%'] },
  STEP_TWO: { customFillIndex: 2, fill: ['100%', '0%'] },
} satisfies Record<string, Stage>;

export const MINT_PET_STAGES_NAME = namesOf(mintNFTstages);
export const SHARE_IN_SOCIAL_MEDIA_NAME = namesOf(shareInSocialMediaStages);
export const STAKING_STAGE_NAME = namesOf(stakingStages);
export const STAKING_ADD_MORE_NAME = namesOf(stakingAddMore);
export const MARKETPLACE_CREATE_ORDER_NAME = namesOf(marketplaceCreateOrder);

const flows = {
  MINT_PET: mintNFTstages,
  SHARE_IN_SOCIAL_MEDIA: shareInSocialMediaStages,
  STAKING: stakingStages,
  STAKING_ADD_MORE: stakingAddMore,
  MARKETPLACE_CREATE_ORDER: marketplaceCreateOrder,
};
type Flows = typeof flows;

export const STEP_INDICATOR_FLOWS = namesOf(flows);
export type FlowStep = { [Flow in keyof Flows]: { flow: Flow; stage: keyof Flows[Flow] } }[keyof Flows];

export function setRightStages({ flow, stage }: FlowStep): Stage {
  const tables: Partial<Record<string, Partial<Record<string, Stage>>>> = flows;
  const stages = tables[flow] ?? tables.SHARE_IN_SOCIAL_MEDIA;
  return stages?.[stage] ?? { customFillIndex: 0, fill: [] };
}
