import Fee from '@assets/scenes/how-to-fee-1.svg';
import FeeTokens from '@assets/scenes/how-to-fee-2.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';

export function HowToFeeScreen() {
  const { t } = useTexts();
  const steps = [
    { Picture: Fee, title: t('howTo.fee.stepOne.title'), text: t('howTo.fee.stepOne.text') },
    { Picture: FeeTokens, title: t('howTo.fee.stepTwo.title'), text: t('howTo.fee.stepTwo.text') },
  ];
  return <Explainer steps={steps} />;
}
