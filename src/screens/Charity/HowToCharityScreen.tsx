/*
 * Explains giving to charity in two illustrated steps, which `Explainer` receives in the order of
 * the array, each with its picture and translated texts.
 */
import One from '@assets/scenes/how-to-charity-1.svg';
import Two from '@assets/scenes/how-to-charity-2.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';

export function HowToCharityScreen() {
  const { t } = useTexts();
  const steps = [
    { Picture: One, title: t('howTo.charity.stepOne.title'), text: t('howTo.charity.stepOne.text') },
    { Picture: Two, title: t('howTo.charity.stepTwo.title'), text: t('howTo.charity.stepTwo.text') },
  ];
  return <Explainer steps={steps} />;
}
