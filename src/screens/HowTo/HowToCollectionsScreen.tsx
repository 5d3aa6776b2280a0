import One from '@assets/scenes/how-to-collections-1.svg';
import Two from '@assets/scenes/how-to-collections-2.svg';
import Three from '@assets/scenes/how-to-collections-3.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { Coin } from '@/utils/coins';

export function HowToCollectionsScreen() {
  const { t } = useTexts();
  const { navigateToMint } = useNavigation();
  const steps = [
    {
      Picture: One,
      title: t('howTo.HowToCollections.stepOne.title'),
      text: t('howTo.HowToCollections.stepOne.text'),
    },
    {
      Picture: Two,
      title: t('howTo.HowToCollections.stepTwo.title'),
      text: t('howTo.HowToCollections.stepTwo.text'),
    },
    {
      Picture: Three,
      title: t('howTo.HowToCollections.stepThree.title'),
      additionalTitle: Coin.zlvai,
      text: t('howTo.HowToCollections.stepThree.text'),
    },
  ];
  return (
    <Explainer
      title={t('general.howItWorks')}
      steps={steps}
      button={{ title: t('general.BUTTONS.mintNewNft') }}
      onNext={() => navigateToMint()}
    />
  );
}
