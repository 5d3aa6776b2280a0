import Picture from '@assets/scenes/passcode-face-id.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Locked } from '@/components/frame/AppLock/Locked';
import { MaybeLater } from '@/components/frame/AppLock/PassCodeWelcome';
import { useLocalAuthentication } from '@/components/frame/AppLock/useLocalAuthentication';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';

function Offer() {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { authLoading, handleEnableBiometric } = useLocalAuthentication();
  const finish = () => replace(ROUTES.PASSCODE_SUCCESS);
  return (
    <OfferPage picture={<Picture />} title={t('passcode.faceId.title')} text={t('passcode.faceId.subTitle')}>
      <ButtonsBottom
        safe
        title={t('general.BUTTONS.enableNow')}
        disabled={authLoading}
        onPress={() => handleEnableBiometric(finish, true)}
      >
        <MaybeLater disabled={authLoading} onPress={finish} />
      </ButtonsBottom>
    </OfferPage>
  );
}

export const EnableFaceIdScreen = () => (
  <Locked>
    <Offer />
  </Locked>
);
