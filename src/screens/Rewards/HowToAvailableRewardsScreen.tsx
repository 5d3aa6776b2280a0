import One from '@assets/scenes/how-to-available-rewards-1.svg';
import Two from '@assets/scenes/how-to-available-rewards-2.svg';
import Three from '@assets/scenes/how-to-available-rewards-3.svg';
import Four from '@assets/scenes/how-to-available-rewards-4.svg';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { ButtonKnowledgeBase } from '@/components/frame/ButtonKnowledgeBase/ButtonKnowledgeBase';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { Coin, REWARD_UNLOCK_PERCENT } from '@/utils/coins';
import { UnlockedShare } from './components/UnlockedShare';

/** Counted from 0. */
export const howToSlideAboutNegativeBalance = 3;

/** The rewards that can be claimed. */
export function HowToAvailableRewardsScreen({ route }: ScreenProps<typeof ROUTES.HOW_TO_AVAILABLE_REWARDS>) {
  const { t } = useTexts();
  const text = 'howTo.availableRewards';
  const steps = [
    {
      Picture: One,
      titleComponent: <UnlockedShare before={t(`${text}.stepOne.titleOne`)} after={t(`${text}.stepOne.titleTwo`)} />,
      text: t(`${text}.stepOne.text`, { percent: REWARD_UNLOCK_PERCENT }),
    },
    { Picture: Two, title: t(`${text}.stepTwo.title`), text: t(`${text}.stepTwo.text`) },
    {
      Picture: Three,
      title: t(`${text}.stepThree.title`),
      additionalTitle: Coin.zlvai,
      text: t(`${text}.stepThree.text`),
    },
    { Picture: Four, title: t(`${text}.stepFour.title`), text: t(`${text}.stepFour.text`) },
  ];
  return (
    <Explainer
      steps={steps}
      firstStep={route.params?.slide}
      footer={
        <>
          <AlertCard type="warning" text={t(`${text}.alert`)} />
          <ButtonKnowledgeBase url={Links.availableReward} customStyles={{ marginTop: 0 }} />
        </>
      }
    />
  );
}
