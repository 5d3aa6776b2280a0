import type { Listeners } from '../chain/follow';
import { signStake } from '../chain/sign';
import { one, record, recordsOf, wei } from './records';
import { refusal } from './refusal';
import { type Context, findOwner, type Player, signedIn, type State, timestamp, walletOf } from './state';
import type { Api, Resolvers } from './types';

const plans = [7, 30, 90, 180].map((durationDays, index): Api<'StakingPlan'> => ({
  id: `plan-${durationDays}`,
  name: one(['Bronze', 'Silver', 'Gold', 'Diamond'], index),
  color: one(['#c47a3d', '#8b95a5', '#e0a800', '#5870e6'], index),
  durationDays,
  rewardMultiplierForMaxBoost: index + 1,
  maxBoostRewardPercentage: 10 * (index + 1),
  minZlvAmountWei: wei(10),
  maxZlvAmountWei: wei(1000 * (index + 1)),
}));

/** Nobody may choose the last one yet. */
const isAvailable = (plan: Api<'StakingPlan'>) => plan !== plans.at(-1);

/** How far an amount goes towards the highest boost of a plan. */
function boostOf(plan: Api<'StakingPlan'>, amountWei: string) {
  const share = Math.min(Number(amountWei) / Number(plan.maxZlvAmountWei), 1);
  return Math.round(share * plan.maxBoostRewardPercentage);
}

const stakeOf = recordsOf<Player, { current?: Api<'Stake'> }>(() => ({}));

export const staking = {
  stakingMaxRewardPlanBoostsRequirements(_, context) {
    const staked = BigInt(stakeOf(signedIn(context)).current?.amountWei ?? 0);
    return plans.map(plan => {
      const rest = BigInt(plan.maxZlvAmountWei) - staked;
      return { plan, additionalZlvpAmountWeiStake: String(rest > 0n ? rest : 0n), available: isAvailable(plan) };
    });
  },
  stakingRewardPlanBoosts({ toStakeWei }: { toStakeWei: string }, context) {
    const amountWei = String(BigInt(stakeOf(signedIn(context)).current?.amountWei ?? 0) + BigInt(toStakeWei));
    return plans.map(plan => ({
      plan,
      available: isAvailable(plan),
      estimatedPercentage: boostOf(plan, amountWei),
    }));
  },
  stakingRewardBoost(_, context) {
    const { current } = stakeOf(signedIn(context));
    const plan = plans.find(({ id }) => id === current?.stakingPlanId);
    return current && plan && { estimatedPercentage: boostOf(plan, current.amountWei) };
  },
  staked: (_, context) => stakeOf(signedIn(context)).current,

  async createStaking({ stakingPlanId, zlvpAmountWei }: { stakingPlanId: string; zlvpAmountWei: string }, context) {
    const { chain, config } = context.state;
    const plan = plans.find(({ id }) => id === stakingPlanId);
    if (!plan || !isAvailable(plan)) throw refusal('BAD_USER_INPUT');
    return {
      payment: { token: 'ZLVP', tokenAddress: config.zlvpContractAddress, amountWei: zlvpAmountWei },
      signedTransaction: await signStake(chain, walletOf(signedIn(context)), zlvpAmountWei, plan.durationDays),
    };
  },
} satisfies Resolvers<Context>;

export const stakingEvents = (state: State): Listeners => ({
  booster: {
    Staked({ staker, amount, duration, endDate }) {
      const player = findOwner(state, staker);
      const plan = plans.find(({ durationDays }) => durationDays === Number(duration));
      if (!player || !plan) return;
      stakeOf(player).current = {
        ...record(timestamp(state)),
        amountWei: String(amount),
        durationDays: plan.durationDays,
        endDate: new Date(Number(endDate) * 1000).toISOString(),
        stakingPlanId: plan.id,
      };
    },
    Unstaked({ staker }) {
      const player = findOwner(state, staker);
      if (player) stakeOf(player).current = undefined;
    },
  },
});
