/*
 * Walks through the staking plans as explainer steps, with the boost and the lock time of each.
 * `ExplainerSteps` reports the visible step through `setIndex`, and the bottom button acts on the
 * plan at that index. Choosing writes the plan's id to the staking provider and goes back, so the
 * screen beneath picks the choice up from there and no result has to be passed.
 */
import Calendar from '@assets/scenes/staking-boost-calculation.svg';
import Picture from '@assets/scenes/staking-plan.svg';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { Icon } from '@/components/controls/Icon/Icon';
import { ExplainerSteps } from '@/components/frame/Explainer/Explainer';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { isPlanDisabled, useStaking } from '@/providers/StakingProvider/StakingProvider';
import { verticalScale } from '@/theme/scaling';
import { StakingAwaited } from './components/StakingAwaited';

/** Explains the plans one by one; the one that shows can be chosen. */
export function StakingDetailedInfoScreen() {
  const { t } = useTexts();
  const { goBack } = useNavigation();
  const { stakingPlans, currentStakingPlan, setSelectedPlan } = useStaking();
  const [index, setIndex] = useState(0);
  // Steps are mapped from `stakingPlans` in the same order, so index 1 means the second step and
  // the second plan alike; filtering or sorting one of them alone would select the wrong plan. An
  // empty or shortened list can leave this undefined, which disables the button.
  const shown = stakingPlans?.[index];
  const text = 'staking.plansScreen';
  // The awaited placeholder shows until the plans exist. A plan that `isPlanDisabled` rules out
  // for the current stake can still be read here but not chosen.
  return (
    <ModalPage title={t(`${text}.selectPlan`)}>
      {stakingPlans ? (
        <>
          <ExplainerSteps
            onStep={setIndex}
            steps={stakingPlans.map(({ plan: { name, maxBoostRewardPercentage: boost, durationDays: days } }) => ({
              Picture,
              title: name,
              text: t('staking.plans.text'),
              children: (
                <View style={styles.cards}>
                  <CardFeatureInfo
                    title={t(`${text}.calculation.title`, { boost })}
                    text={t(`${text}.calculation.description`)}
                    warningText={t(`${text}.calculation.alert`)}
                    icon={<Calendar />}
                  />
                  <CardFeatureInfo
                    title={t(`${text}.lock.title`, { days })}
                    text={t(`${text}.lock.description`)}
                    icon={<Icon name="lockFill" size={48} />}
                  />
                </View>
              ),
            }))}
          />
          <ButtonsBottom
            safe
            title={t(`${text}.selectPlan`)}
            disabled={!shown || isPlanDisabled(shown, currentStakingPlan)}
            onPress={() => {
              if (shown) setSelectedPlan(shown.plan.id);
              goBack();
            }}
          />
        </>
      ) : (
        <StakingAwaited />
      )}
    </ModalPage>
  );
}

const styles = StyleSheet.create({ cards: { gap: verticalScale(12), marginTop: verticalScale(20) } });
