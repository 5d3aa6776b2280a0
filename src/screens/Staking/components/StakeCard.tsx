import { StyleSheet, View } from 'react-native';
import type { Stake, StakingPlanRequirement } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { TimerWithCaptions } from '@/components/controls/TimerWithCaptions/TimerWithCaptions';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useHasPassed } from '@/hooks/useCountdown';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { getStakingPlanName, isPlanDisabled } from '@/providers/StakingProvider/StakingProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  stake: Stake;
  plans: StakingPlanRequirement[];
  /** By how many percent it raises the rewards at present. */
  boost: number;
  onAdd: () => void;
  onUpgrade: () => void;
  /** The coins are free. */
  onUnstake: () => void;
};

/** What is locked, for how long, and what it brings. */
export function StakeCard({ stake, plans, boost, onAdd, onUpgrade, onUnstake }: Props) {
  const { t } = useTexts();
  const { dateFormatterYear } = useDates();
  const { theme } = useTheme();
  const isStakeFinish = useHasPassed(stake.endDate);
  const text = 'staking.alreadyScreen.staked';
  return (
    <View style={[stylesContainerWithBorderDefault(theme), styles.card]}>
      <View style={styles.head}>
        <CoinIcon slug={Coin.zlvp} size={32} />
        <View style={styles.texts}>
          <TypoText type="SUBHEAD_BIG_BOLD">{t(`${text}.title`, { coin: Coin.zlvp })}</TypoText>
          <TypoText type="BODY_SMALL">{t(`${text}.text`)}</TypoText>
        </View>
      </View>
      <View style={styles.time}>
        <TypoText type="BODY_LITTLE">{t(`${text}.timerTitle`)}</TypoText>
        <TimerWithCaptions endOfTime={stake.endDate} />
      </View>
      <TransactionSummary
        values={[
          { key: t(`${text}.staking`), value: getStakingPlanName(stake.stakingPlanId, plans) },
          { key: t(`${text}.deposit`), value: dateFormatterYear(stake.createdAt) },
          { key: t(`${text}.end`), value: dateFormatterYear(stake.endDate) },
          { key: t(`${text}.boost`), value: `${boost}%` },
          { key: t(`${text}.summary`), value: `${balanceFromWei(stake.amountWei).valueLong} ${Coin.zlvp}` },
        ]}
      />
      <View style={styles.buttons}>
        <Button
          debouncedPress
          title={t(`${text}.${isStakeFinish ? 'buttonUnstake' : 'buttonAdd'}`)}
          onPress={isStakeFinish ? onUnstake : onAdd}
        />
        <Button
          type="outline"
          debouncedPress
          title={t(`${text}.buttonUpgrade`)}
          disabled={plans.every(plan => isPlanDisabled(plan, stake))}
          onPress={onUpgrade}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: verticalScale(16) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1 },
  time: { alignItems: 'center', gap: verticalScale(8) },
  buttons: { gap: verticalScale(8) },
});
