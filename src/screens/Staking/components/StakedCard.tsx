import { useFinishDate } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import type { Staked } from '@/navigation/routes';
import { balanceFromWei, toWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { PlanCard } from './PlanCard';

/** What a new stake comes to, together with the running one. */
export function StakedCard({ plan, amount, boost, beforeWei }: Staked) {
  const { t } = useTexts();
  const finishDate = useFinishDate(plan.durationDays);
  const total = beforeWei ? balanceFromWei(BigInt(beforeWei) + toWei(amount)).valueLong : amount;
  return (
    <PlanCard
      plan={plan}
      facts={[
        { label: t('staking.general.dailyBoost'), value: `${boost}%` },
        { label: t('staking.general.ended'), value: finishDate },
        { label: t('staking.general.summary'), value: `${total} ${Coin.zlvp}` },
      ]}
    />
  );
}
