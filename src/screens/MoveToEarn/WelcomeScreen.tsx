import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ImageSlider } from '@/components/frame/ImageSlider/ImageSlider';
import { moveToEarn } from '@/components/frame/ImageSlider/slides';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useWelcomeScreen } from './useWelcomeScreen';

/** Explains the walk, and asks for the rights that it needs. */
export function WelcomeScreen() {
  const { t } = useTexts();
  const { navigateToTasks } = useNavigation();
  const { moveTask } = usePlay();
  const { isAsking, problem, problemDialog, renderPermissions, startWalking } = useWelcomeScreen();
  return (
    <Page>
      <NavigationBar backIcon="close" onBack={navigateToTasks} />
      <ImageSlider data={moveToEarn} customEnergy={moveTask?.maxEnergyReward} />
      <ButtonsBottom safe title={t('moveToEarn.startWalking')} loading={isAsking} onPress={startWalking} />
      {renderPermissions(startWalking)}
      <CustomModal
        isVisible={problemDialog.isVisible}
        icon={<ImageZolvard type="cry" />}
        titleText={t(`moveToEarn.${problem}.title`)}
        infoText={t(`moveToEarn.${problem}.text`)}
        firstButtonText={t(`moveToEarn.${problem}.button`)}
        onFirstButtonClick={problemDialog.close}
        onRequestClose={problemDialog.close}
      />
    </Page>
  );
}
