/*
 * First step of staking, where the player picks the coin. The choice is kept in stored state, and
 * it fills the step indicator and enables the button. When the route already brings a type and a
 * plan, the opening callback records the type and passes the plan on to the plans screen without
 * waiting for a press.
 */
import Picture from '@assets/scenes/staking-option-zlvp.svg';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useStoredState } from '@/providers/loaders/useStoredState';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { scale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { StakingPage } from './components/StakingPage';
import { stylesStaking } from './styles';

/** The player says which coin they lock: so far, there is one. */
export function StakingOptionsScreen({ route }: ScreenProps<typeof ROUTES.STAKING_OPTIONS>) {
  const { t } = useTexts();
  const { navigate, setParams } = useNavigation();
  const { stakingPlans, refetchStakingPlans } = useStaking();
  const [stakingOption, setStakingOption] = useStoredState('StakingProvider.stakingOption', '');
  useOnOpen(() => {
    const { type, plan } = route.params ?? {};
    if (type && plan) {
      // Both params are cleared before moving on; left in place, they would be found again and
      // send the player forward once more.
      setParams({ type: undefined, plan: undefined });
      setStakingOption(type);
      // The list of plans isn't checked on this path, because the plans screen looks the id up
      // itself before it goes further.
      navigate(ROUTES.STAKING_PLANS, { plan });
    }
    // Returned on both paths, so the choice is reset whether or not the route brought one.
    return () => setStakingOption('');
  });
  const isChosen = stakingOption === Coin.zlvp;
  const text = 'staking.optionsScreen';
  // A list that is missing and one that is empty are treated alike: the player stays here, sees a
  // toast, and a refetch is started without being awaited.
  const goOn = () => {
    if (stakingPlans?.length) return navigate(ROUTES.STAKING_PLANS);
    toastErrorUnknown();
    void refetchStakingPlans(true); // for the next try
  };
  return (
    <StakingPage
      title={t(`${text}.screenTitle`)}
      icon="close"
      step={{ flow: 'STAKING', stage: 'STEP_ONE', stageFill: isChosen ? '100%' : '0%' }}
      button={{
        title: t(`${text}.button`),
        disabled: !isChosen,
        onPress: goOn,
      }}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={stylesStaking.content}>
        <BlockHeader title={t(`${text}.title`)} text={t(`${text}.text`)} />
        <SelectableCard isSelected={isChosen} onPress={() => setStakingOption(Coin.zlvp)} style={styles.card}>
          <Picture />
          <View style={styles.texts}>
            <TypoText type="SUBHEAD_BIG_BOLD">{t(`${text}.ZLVP.title`)}</TypoText>
            <TypoText type="BODY_SMALL">{t(`${text}.ZLVP.text`)}</TypoText>
          </View>
        </SelectableCard>
      </ScrollView>
    </StakingPage>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
  texts: { flex: 1, gap: 4 },
});
