/*
 * Sums up the stake about to be made and lets the player pay for it. `useStake` supplies both the
 * summary, `staked`, and the action, `stake`. The page button merely opens the sheet; the action
 * is handed to `StakingPayment` as `pay`.
 */
import Picture from '@assets/scenes/staking-daily-boost.svg';
import { ScrollView, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useFinishDate } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { StakedCard } from './components/StakedCard';
import { StakingPage } from './components/StakingPage';
import { StakingPayment } from './components/StakingPayment';
import { useStakingFlow } from './flows';
import { stylesStaking } from './styles';
import { useStake } from './useStake';

/** What the stake brings; here the player makes it. */
export function StakingDailyBoostScreen() {
  const { t } = useTexts();
  const { stakingBoost } = useStaking();
  const { summaryStep } = useStakingFlow();
  const { staked, stake } = useStake();
  // The hook can't be called conditionally, so 0 days stands in while there is no summary; the
  // date is used only inside the payment sheet, which needs `staked`.
  const finishDate = useFinishDate(staked?.plan.durationDays ?? 0);
  const sheet = useVisibleHook();
  const text = 'staking.dailyBoostScreen';
  // Without `staked` the button is disabled and neither card nor sheet is rendered, so the sheet
  // can't open without a plan and an amount. The large percentage comes from the provider, whereas
  // the sheet takes its boost from `staked`.
  return (
    <StakingPage
      title={t(`${text}.title`)}
      step={{ ...summaryStep, isDynamicStageFill: false }}
      button={{ title: t('staking.welcomeScreen.button'), disabled: !staked, onPress: sheet.open }}
    >
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} contentContainerStyle={stylesStaking.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t(`${text}.headerTitle`)}
            additionalTitle={`${stakingBoost}%`}
            text={t(`${text}.headerText`)}
          />
        </View>
        {staked && <StakedCard {...staked} />}
      </ScrollView>
      {staked && (
        <StakingPayment
          way="stake"
          sheet={sheet}
          plan={staked.plan.name}
          durationDays={staked.plan.durationDays}
          endDate={finishDate}
          boost={staked.boost}
          amount={staked.amount}
          pay={stake}
        />
      )}
    </StakingPage>
  );
}
