/*
 * Shows a welcome with a single button, which reloads the user and then leads to the play screen,
 * back, or to minting.
 */
import Picture from '@assets/scenes/initial-referral.svg';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';

/** Welcomes a player whom another one has invited. */
export function InitialReferralScreen() {
  const { t } = useTexts();
  const { canGoBack, goBack, navigateToMint, navigateToPlay } = useNavigation();
  const { petsCount, reloadUser } = useUser();

  const next = async () => {
    await reloadUser();
    // The order matters: a player with pets goes to play even if there is a screen to return to.
    // Without pets, going back comes first, and minting is for when no earlier screen exists.
    if (petsCount > 0) navigateToPlay();
    else if (canGoBack()) goBack();
    else navigateToMint();
  };

  return (
    <OfferPage
      picture={<Picture />}
      title={t('initial.initialReferral.title')}
      text={t('initial.initialReferral.text')}
    >
      <ButtonsBottom safe title={t('initial.initialReferral.button')} onPress={next} />
    </OfferPage>
  );
}
