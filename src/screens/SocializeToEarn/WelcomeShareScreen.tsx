import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageSlider } from '@/components/frame/ImageSlider/ImageSlider';
import { socializeToEarn } from '@/components/frame/ImageSlider/slides';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { ModalConnectSocials } from '@/components/players/SocialAccounts/ModalConnectSocials';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { ChooseSocial } from './components/ChooseSocial';
import { useWelcomeShare } from './useWelcomeShare';

/** Explains the share task, and starts it. */
export function WelcomeShareScreen() {
  const { t } = useTexts();
  const { navigateToTasks } = useNavigation();
  const { socialTask } = usePlay();
  const { accounts, isCreating, choice, connection, choose, start } = useWelcomeShare();
  return (
    <Page>
      <NavigationBar backIcon="close" onBack={navigateToTasks} />
      <ImageSlider data={socializeToEarn} customEnergy={socialTask?.maxEnergyReward} />
      <ButtonsBottom
        safe
        title={t('socializeToEarn.welcomeSlidesShare.startSharing')}
        debounceTime={500}
        loading={isCreating}
        onPress={() => start()}
      />
      <ChooseSocial isVisible={choice.isVisible} close={choice.close} socials={accounts} onPress={choose} />
      <ModalConnectSocials isVisible={connection.isVisible} setIsVisible={connection.setIsVisible} onSuccess={start} />
    </Page>
  );
}
