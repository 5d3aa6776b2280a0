import type { Pet, TaskReward } from '@/api/types';

export const earnedExp = (rewards: readonly Pick<TaskReward, 'experienceIncrement'>[] | null | undefined): number =>
  (rewards ?? []).reduce((sum, { experienceIncrement }) => sum + experienceIncrement, 0);

/** Each rewarded pet once, in the order of its first reward. The rewards know it after the task, but not whole. */
export function rewardedPets(rewards: readonly TaskReward[] | null | undefined, own: readonly Pet[] = []): Pet[] {
  const rewarded = new Map(rewards?.map(({ pet }) => [pet.id, pet]));
  return [...rewarded].flatMap(([id, pet]) => {
    const whole = own.find(one => one.id === id);
    return whole ? { ...whole, ...pet } : [];
  });
}
