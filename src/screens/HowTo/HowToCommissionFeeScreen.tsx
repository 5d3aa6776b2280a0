import One from '@assets/scenes/how-to-commission-fee-1.svg';
import Two from '@assets/scenes/how-to-commission-fee-2.svg';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';

/** The share that the game keeps of a withdrawal. */
export function HowToCommissionFeeScreen() {
  const { t } = useTexts();
  const { config } = useConfig();
  const commission = config?.zlvWalletWithdrawFeePercentage ?? 0;
  const steps = [
    {
      Picture: One,
      titleComponent: (
        <TypoText type="HEADING_H4" textAlign="center">
          <TypoText type="HEADING_H4" colorType="ACCENT">
            {commission}%
          </TypoText>
          {t('howTo.howToCommissionFee.stepOne.title')}
        </TypoText>
      ),
      text: t('howTo.howToCommissionFee.stepOne.text', { commission }),
    },
    {
      Picture: Two,
      title: t('howTo.howToCommissionFee.stepTwo.title'),
      text: t('howTo.howToCommissionFee.stepTwo.text'),
    },
  ];
  return <Explainer title={t('howTo.howToCommissionFee.screenTitle')} steps={steps} />;
}
