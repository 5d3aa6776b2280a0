import { Animation } from '@/components/controls/Animation/Animation';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { State, useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { stylesAnimation } from '@/theme/styles';

export function PassCodeSuccessScreen() {
  const { t } = useTexts();
  const { user } = useUser();
  const { state } = useAppState();
  const { navigate, navigateToInitialMint, navigateToWalletSettings } = useNavigation();
  // An older account may have no pet either, but it has left the first screens behind.
  const startPlaying = () => (state === State.loggedInNoPet ? navigateToInitialMint() : navigate(ROUTES.MAIN));
  return (
    <OfferPage
      picture={<Animation animation="dancing" style={stylesAnimation()} />}
      title={t('passcode.success.title')}
      text={t('passcode.success.subTitle')}
    >
      {user?.mainPet ? (
        <ButtonsBottom safe title={t('general.BUTTONS.backToSettings')} onPress={navigateToWalletSettings} />
      ) : (
        <ButtonsBottom safe title={t('general.BUTTONS.startPlaying')} onPress={startPlaying} />
      )}
    </OfferPage>
  );
}
