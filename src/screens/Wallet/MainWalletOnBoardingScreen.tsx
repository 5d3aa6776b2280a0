/*
 * Turns two picture slides into translated steps and hands them to Explainer, which shows them.
 */
import Coins from '@assets/scenes/main-wallet-onboarding-1.svg';
import Keys from '@assets/scenes/main-wallet-onboarding-2.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';

/**
 * The ids are parts of text keys: stepOne reads onBoarding.mainWallet.stepOne.title and its text.
 */
const slides = [
  { id: 'stepOne', Picture: Coins },
  { id: 'stepTwo', Picture: Keys },
] as const;

export function MainWalletOnBoardingScreen() {
  const { t } = useTexts();
  const steps = slides.map(({ id, Picture }) => ({
    Picture,
    title: t(`onBoarding.mainWallet.${id}.title`),
    text: t(`onBoarding.mainWallet.${id}.text`),
  }));
  return <Explainer title={t('onBoarding.mainWallet.title')} steps={steps} />;
}
