import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageSlider } from '@/components/frame/ImageSlider/ImageSlider';
import { verifyToEarn } from '@/components/frame/ImageSlider/slides';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useVerifyTask } from '@/hooks/tasks/useVerifyTask';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';

/** Explains the task of finding other players' pets, and starts it. */
export function WelcomeVerifyScreen() {
  const { t } = useTexts();
  const { verifyTask } = usePlay();
  const { createVerificationTaskLoading, verifyActionStatusButton } = useVerifyTask();
  return (
    <Page>
      <NavigationBar backIcon="close" />
      <ImageSlider data={verifyToEarn} customEnergy={verifyTask?.maxEnergyReward} />
      <ButtonsBottom
        safe
        title={t('socializeToEarn.welcomeSlidesVerify.startVerify')}
        loading={createVerificationTaskLoading}
        loadingText={t('socializeToEarn.verifyUser.loadingVerifyUser')}
        onPress={verifyActionStatusButton}
      />
    </Page>
  );
}
