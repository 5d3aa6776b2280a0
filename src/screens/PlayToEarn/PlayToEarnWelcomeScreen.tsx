import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ImageSlider } from '@/components/frame/ImageSlider/ImageSlider';
import { playToEarn, playToEarnAgain } from '@/components/frame/ImageSlider/slides';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** Explains the runner game, and says whether the run will count. */
export function PlayToEarnWelcomeScreen({ route }: ScreenProps<typeof ROUTES.PLAY_TO_EARN_WELCOME>) {
  const isAgain = route.params?.status ?? false;
  const { t } = useTexts();
  const { replace, navigateToTasks } = useNavigation();
  const { playTask } = usePlay();
  const question = useVisibleHook();
  const texts = `playToEarn.modals.${isAgain ? 'playAgain' : 'prepareToPlay'}` as const;
  return (
    <Page>
      <NavigationBar backIcon="close" onBack={navigateToTasks} />
      <ImageSlider
        data={isAgain ? playToEarnAgain : playToEarn}
        customEnergy={isAgain ? '' : playTask?.maxEnergyReward}
      />
      <ButtonsBottom safe title={t('playToEarn.startPlaying')} onPress={question.open} />
      <CustomModal
        isVisible={question.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t(`${texts}.title`)}
        infoText={t(`${texts}.text`)}
        firstButtonText={t(`${texts}.accept`)}
        onFirstButtonClick={() => {
          question.close();
          replace(ROUTES.PLAY_TO_EARN_PROGRESS);
        }}
        secondButtonText={t(`${texts}.cancel`)}
        onSecondButtonClick={question.close}
      />
    </Page>
  );
}
