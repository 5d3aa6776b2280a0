import One from '@assets/scenes/how-lucky-strike-work-1.svg';
import Two from '@assets/scenes/how-lucky-strike-work-2.svg';
import Three from '@assets/scenes/how-lucky-strike-work-3.svg';
import { MYSTERY_GAMES } from '@/api/enums';
import { GameExplainer, GameWelcome } from '@/components/games/GameExplainer/GameExplainer';
import { useTexts } from '@/i18n/useTexts';
import { HashSecuritySystem } from './components/InfoCards';

const STEPS = { stepOne: One, stepTwo: Two, stepThree: Three };

function useExplanation() {
  const { t } = useTexts();
  const text = 'HomeScreen.LuckyStrike.LuckyStrikeHowItWorks';
  return {
    type: MYSTERY_GAMES.luckyStrike,
    steps: (['stepOne', 'stepTwo', 'stepThree'] as const).map(step => ({
      Picture: STEPS[step],
      title: t(`${text}.${step}.title`),
      text: t(`${text}.${step}.text`),
    })),
    children: <HashSecuritySystem type="opacity" />,
  };
}

export const WelcomeLuckyStrikeScreen = () => <GameWelcome {...useExplanation()} />;
export const HowLuckyStrikeWorkScreen = () => <GameExplainer {...useExplanation()} />;
