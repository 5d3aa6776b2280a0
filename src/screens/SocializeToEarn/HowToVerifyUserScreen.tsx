import Find from '@assets/scenes/how-to-verify-user-1.svg';
import Provide from '@assets/scenes/how-to-verify-user-2.svg';
import PlayFair from '@assets/scenes/how-to-verify-user-3.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useTexts } from '@/i18n/useTexts';

const steps = [
  { key: 'stepOne', Picture: Find },
  { key: 'stepTwo', Picture: Provide },
  { key: 'stepThree', Picture: PlayFair },
] as const;

/** How the pets of other players are found. */
export function HowToVerifyUserScreen() {
  const { t } = useTexts();
  return (
    <Explainer
      steps={steps.map(({ key, Picture }) => ({
        Picture,
        title: t(`howTo.verifyUser.${key}.title`),
        text: t(`howTo.verifyUser.${key}.text`),
      }))}
    />
  );
}
