/*
 * Renders the how-to-play explainer. Step names and pictures are paired in one list, each name is
 * turned into translated texts, and the result goes to Explainer in list order. The route's params
 * decide whether the final action is enabled.
 */
import One from '@assets/scenes/how-to-play-1.svg';
import Two from '@assets/scenes/how-to-play-2.svg';
import Three from '@assets/scenes/how-to-play-3.svg';
import Four from '@assets/scenes/how-to-play-4.svg';
import { Explainer } from '@/components/frame/Explainer/Explainer';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/**
 * The name is also a translation key part: stepOne reads howTo.play.stepOne.title and
 * howTo.play.stepOne.text, so renaming one means renaming its texts.
 */
const steps = [
  { name: 'stepOne', Picture: One },
  { name: 'stepTwo', Picture: Two },
  { name: 'stepThree', Picture: Three },
  { name: 'stepFour', Picture: Four },
] as const;

export function HowToPlayScreen({ route }: ScreenProps<typeof ROUTES.HOW_TO_PLAY>) {
  const { t } = useTexts();
  const { navigateToTasks } = useNavigation();
  // Absent params count as canStart being off, so the button is then disabled.
  return (
    <Explainer
      steps={steps.map(({ name, Picture }) => ({
        Picture,
        title: t(`howTo.play.${name}.title`),
        text: t(`howTo.play.${name}.text`),
      }))}
      button={{ title: t('howTo.play.button'), disabled: !route.params?.canStart }}
      onNext={() => navigateToTasks()}
    />
  );
}
