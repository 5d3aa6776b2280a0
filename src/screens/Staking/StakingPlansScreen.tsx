/*
 * Second step of staking, where the player picks a plan. The selection lives in the staking
 * provider, so a choice made on the detailed info screen shows up here as well. Pressing a card
 * only selects it; `goOn` then checks the id against the loaded list before opening the amount
 * screen. A plan brought by the route is selected and passed through the same check as soon as the
 * screen opens.
 */
import Coins from '@assets/scenes/staking-coin.svg';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { isPlanDisabled, useStaking } from '@/providers/StakingProvider/StakingProvider';
import { font } from '@/theme/font';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';
import { StakingAwaited } from './components/StakingAwaited';
import { StakingPage } from './components/StakingPage';
import { stylesStaking } from './styles';

/** The player chooses for how long the coins are locked. */
export function StakingPlansScreen({ route }: ScreenProps<typeof ROUTES.STAKING_PLANS>) {
  const { t } = useTexts();
  const { navigate, setParams } = useNavigation();
  const { stakingPlans, currentStakingPlan, selectedPlan, setSelectedPlan } = useStaking();
  /** The list may have been loaded anew, without the chosen one. */
  const goOn = (id: string) =>
    stakingPlans?.some(({ plan }) => plan.id === id) ? navigate(ROUTES.STAKING_COINS_INPUT) : toastErrorUnknown();
  useOnOpen(() => {
    // The param holds a whole list entry, whose details sit one level down, hence `plan.plan.id`.
    const id = route.params?.plan?.plan.id;
    if (id) {
      // Cleared before anything else, so that the same param can't trigger a second jump.
      setParams({ plan: undefined });
      setSelectedPlan(id);
      // The id is passed as an argument because `selectedPlan` in this render still holds the
      // value from before `setSelectedPlan`. If the id isn't in the list, or the list hasn't
      // loaded, the player stays here with a toast.
      goOn(id);
    }
    // Handed back with or without a route plan, so a selection doesn't outlast this screen's use.
    return () => setSelectedPlan('');
  });
  const text = 'staking.plansScreen';
  return (
    <StakingPage
      title={t(`${text}.title`)}
      step={{ flow: 'STAKING', stage: 'STEP_TWO', stageFill: selectedPlan ? '100%' : '0%' }}
      button={{
        title: t('staking.welcomeScreen.button'),
        disabled: !selectedPlan,
        onPress: () => goOn(selectedPlan),
      }}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stylesStaking.content}>
        <BlockHeader
          title={t(`${text}.headerTitle`)}
          text={t(`${text}.headerText`)}
          textInfo={t(`${text}.headerInfoText`)}
          textInfoOnPress={() => navigate(ROUTES.STAKING_DETAILED_INFO)}
          iconDirection="right"
        />
        <StakingAwaited>
          {stakingPlans && (
            <View role="radiogroup" style={styles.plans}>
              {stakingPlans.map(entry => {
                const { id, name, color, durationDays, maxBoostRewardPercentage } = entry.plan;
                // Depends on the stake already held, so the same plan can be open to one player
                // and disabled for another.
                const isDisabled = isPlanDisabled(entry, currentStakingPlan);
                // An unselected card paints its border in its own background colour. The border
                // thus keeps its width of 3 in both states, and selecting a card doesn't shift its
                // content; the selected card keeps the border colour of `SelectableCard`.
                return (
                  <SelectableCard
                    key={id}
                    isSelected={id === selectedPlan}
                    disabled={isDisabled}
                    onPress={() => setSelectedPlan(id)}
                    style={[
                      styles.card,
                      { backgroundColor: color },
                      id !== selectedPlan && { borderColor: color },
                      isDisabled && styles.faded,
                    ]}
                  >
                    <View style={styles.picture}>
                      <Coins />
                    </View>
                    <Text style={[styles.text, styles.name]}>{name}</Text>
                    <Text style={styles.text}>{t('staking.plans.boost', { boost: maxBoostRewardPercentage })}</Text>
                    <Text style={[styles.text, styles.days]}>
                      {durationDays}
                      <Text style={styles.unit}>{t('staking.plans.days')}</Text>
                    </Text>
                  </SelectableCard>
                );
              })}
            </View>
          )}
        </StakingAwaited>
      </ScrollView>
    </StakingPage>
  );
}

/**
 * The picture is positioned absolutely and takes no room in the layout, so `paddingRight` on the
 * card keeps the texts clear of it. `overflow: 'hidden'` clips the picture at the card's edges,
 * and `marginTop: 'auto'` pushes the number of days to the bottom of the minimum height.
 */
const styles = StyleSheet.create({
  plans: { gap: verticalScale(16) },
  card: { overflow: 'hidden', borderWidth: 3, minHeight: verticalScale(140), paddingRight: scale(122) },
  faded: { opacity: 0.7 },
  picture: { position: 'absolute', right: 8, bottom: 0 },
  text: { ...font({ size: 14, height: 20, weight: '600' }), ...stylesTextOnGradient() },
  name: font({ size: 20, height: 26, weight: '700' }),
  days: { ...font({ size: 48, height: 56, weight: '700' }), marginTop: 'auto' },
  unit: font({ size: 22, height: 30, weight: '700' }),
});
