import StepOne from '@assets/scenes/how-nft-evolution-welcome-1.svg';
import StepTwo from '@assets/scenes/how-nft-evolution-welcome-2.svg';
import StepThree from '@assets/scenes/how-nft-evolution-welcome-3.svg';
import StepFour from '@assets/scenes/how-nft-evolution-welcome-4.svg';
import { useTexts } from '@/i18n/useTexts';

const pictures = { stepOne: StepOne, stepTwo: StepTwo, stepThree: StepThree, stepFour: StepFour };

/** How the game works. */
export function useSteps() {
  const { t } = useTexts();
  return (['stepOne', 'stepTwo', 'stepThree', 'stepFour'] as const).map(step => ({
    Picture: pictures[step],
    title: t(`HomeScreen.NftEvolution.WelcomeNftEvolution.${step}.title`),
    text: t(`HomeScreen.NftEvolution.WelcomeNftEvolution.${step}.text`),
  }));
}
