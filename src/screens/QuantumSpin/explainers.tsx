import One from '@assets/scenes/how-quantum-spin-work-1.svg';
import Two from '@assets/scenes/how-quantum-spin-work-2.svg';
import Three from '@assets/scenes/how-quantum-spin-work-3.svg';
import { View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { GameExplainer, GameWelcome } from '@/components/games/GameExplainer/GameExplainer';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { verticalScale } from '@/theme/scaling';
import { QuantumSpinChancesTable, QuantumSpinProvablyFair } from './components/QuantumSpinInfo';

const STEPS = { stepOne: One, stepTwo: Two, stepThree: Three };

function useExplanation() {
  const { t } = useTexts();
  const text = 'HomeScreen.QuantumSpin.QuantumSpinHowItWorks';
  return {
    type: MYSTERY_GAMES.quantumSpin,
    steps: (['stepOne', 'stepTwo', 'stepThree'] as const).map(step => ({
      Picture: STEPS[step],
      title: t(`${text}.${step}.title`),
      text: t(`${text}.${step}.text`),
    })),
    button: { title: t('general.BUTTONS.startPlaying') },
    children: (
      <View style={{ gap: verticalScale(24) }}>
        <QuantumSpinProvablyFair type="opacity" />
        <QuantumSpinChancesTable type="opacity" />
      </View>
    ),
  };
}

export const WelcomeQuantumSpinScreen = () => <GameWelcome {...useExplanation()} />;

/** Leads to the wheel, also from the history. */
export function HowQuantumSpinWorkScreen() {
  const { navigate } = useNavigation();
  return <GameExplainer {...useExplanation()} onClose={() => navigate(ROUTES.QUANTUM_SPIN_MAIN)} />;
}
