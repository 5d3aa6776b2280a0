import One from '@assets/scenes/how-to-locked-rewards-1.svg';
import Two from '@assets/scenes/how-to-locked-rewards-2.svg';
import Three from '@assets/scenes/how-to-locked-rewards-3.svg';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { Coin } from '@/utils/coins';

/** The rewards that aren't free yet. */
export function HowToLockedRewardsScreen() {
  const { t } = useTexts();
  const text = 'howTo.lockedRewards';
  return (
    <Explainer
      steps={[
        { Picture: One, title: t(`${text}.stepOne.title`), text: t(`${text}.stepOne.text`) },
        { Picture: Two, title: t(`${text}.stepTwo.title`), text: t(`${text}.stepTwo.text`) },
        {
          Picture: Three,
          title: t('howTo.availableRewards.stepThree.title'),
          additionalTitle: Coin.zlvai,
          text: t(`${text}.stepThree.text`),
        },
      ]}
      footer={<ButtonKnowledgeBase url={Links.rewardFormula} customStyles={{ marginTop: 0 }} />}
    />
  );
}
