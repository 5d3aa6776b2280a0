/*
 * Introduces the making of a new wallet with a picture, a text and one button. Nothing is
 * generated here: the passphrase screen makes the wallet as it opens, so the player can still go
 * back from this step without having started anything.
 */
import Picture from '@assets/scenes/create-wallet-first.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';

export function CreateWalletFirstScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <OfferPage
      bar={<NavigationBar filled={false} backIcon />}
      picture={<Picture />}
      title={t('createWalletFirst.title')}
      text={t('createWalletFirst.text')}
    >
      <ButtonsBottom
        safe
        title={t('createWalletFirst.button')}
        onPress={() => navigate(ROUTES.CREATE_WALLET_PASSPHRASE)}
      />
    </OfferPage>
  );
}
