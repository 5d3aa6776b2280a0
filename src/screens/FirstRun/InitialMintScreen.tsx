/*
 * Leads a player through the offer of a passcode to the offer of the first pet. The screen asks
 * appLock whether a lock is already enabled and then moves through its steps in one direction
 * only, ending at the mint offer. From there the button leads to minting, and the close icon opens
 * the log-out dialog.
 */
import Picture from '@assets/scenes/initial-mint.svg';
import { useEffect, useState } from 'react';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { PassCodeWelcome } from '@/components/frame/AppLock/PassCodeWelcome';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { Page } from '@/components/frame/Page/Page';
import { LogOutModal } from '@/components/players/LogOutModal/LogOutModal';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { appLock } from '@/platform/appLock';

function FirstMint() {
  const { t } = useTexts();
  const { navigateToMint } = useNavigation();
  // The close icon opens this dialog instead of going back.
  const leaving = useVisibleHook();
  return (
    <>
      <OfferPage
        bar={<NavigationBar filled={false} backIcon="close" onBack={leaving.open} />}
        picture={<Picture />}
        title={t('initial.initialMint.title')}
        text={t('initial.initialMint.text')}
      >
        <ButtonsBottom
          safe
          title={t('initial.initialMint.button')}
          iconName="shopBag"
          iconColor="onDark"
          onPress={() => navigateToMint()}
        />
      </OfferPage>
      <LogOutModal isVisible={leaving.isVisible} onClose={leaving.close} />
    </>
  );
}

/** Where a player without pets begins: first the passcode is offered, then the first pet. */
export function InitialMintScreen() {
  // Starts as 'checking' because the answer of appLock comes later; neither offer may show before
  // it is known.
  const [step, setStep] = useState<'checking' | 'passcode' | 'mint'>('checking');

  useEffect(() => {
    // A player with a lock skips the passcode offer.
    void appLock.checkAuthEnabled().then(isLocked => setStep(isLocked ? 'mint' : 'passcode'));
  }, []);

  // An empty page fills the wait, so the passcode offer does not flash up for someone who has a
  // lock already.
  if (step === 'checking') return <Page />;
  // Hiding the passcode offer leads on to the mint offer, the last step.
  return step === 'passcode' ? <PassCodeWelcome hide={() => setStep('mint')} /> : <FirstMint />;
}
