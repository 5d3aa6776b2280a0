/*
 * Congratulates the player on a wallet that was created or imported. The only way on is the
 * button, which calls `finalizeAddingProcess`; the hardware back button is blocked, so the
 * finished steps aren't entered again.
 */
import { Animation } from '@/components/controls/Animation/Animation';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { appLock } from '@/platform/appLock';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { stylesAnimation } from '@/theme/styles';

export function CreateWalletSuccessScreen({ route }: ScreenProps<typeof ROUTES.CREATE_WALLET_SUCCESS>) {
  const { t } = useTexts();
  const { petsCount } = useUser();
  const { finalizeAddingProcess } = useKeys();
  const { blockHardwareBack } = useNavigation();
  // Missing params count as an import. The button's text also depends on the pets: after a
  // creation with no pets it is `createWalletSuccess.buttonNew`, with some it is
  // `createWalletSuccess.button`.
  const texts = route.params?.type === 'create' ? 'createWalletSuccess' : 'importWalletSuccess';

  useOnFocus(blockHardwareBack);
  // Runs in the background on opening, and a failure only goes to the error handler, so it doesn't
  // hold the player up.
  useOnOpen(() => void appLock.forgetUnreadable().catch(errorsHandler));

  return (
    <OfferPage
      picture={<Animation animation="dancing" style={stylesAnimation()} />}
      title={t(`${texts}.title`)}
      text={t(`${texts}.text`)}
    >
      <ButtonsBottom
        safe
        title={t(petsCount ? `${texts}.button` : `${texts}.buttonNew`)}
        onPress={finalizeAddingProcess}
      />
    </OfferPage>
  );
}
