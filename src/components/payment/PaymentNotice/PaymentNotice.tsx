import { useEffect, useEffectEvent, useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { explain } from '@/providers/errors/explain';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';

/** Tells how a payment ended whose screen is gone: the app was closed meanwhile, or the player went elsewhere. */
export function PaymentNotice() {
  const { t } = useTexts();
  const { isSplashAnimationComplete } = useAppLoading();
  const { endedPayment, acknowledgePayment, reloadBalance } = useWallet();
  const { refetchPets } = usePlay();
  const { reloadUser } = useUser();
  const isVisible = isSplashAnimationComplete && !!endedPayment;
  /** Stays readable while the dialog closes. */
  const [payment, setPayment] = useState(endedPayment);
  if (endedPayment && endedPayment !== payment) setPayment(endedPayment);

  const refresh = useEffectEvent(() => {
    void reloadBalance(true);
    void refetchPets(true); // most payments are for one of them
    void reloadUser(); // the first pet opens the main screens
  });
  useEffect(() => {
    if (isVisible) refresh();
  }, [isVisible]);

  const title = payment?.title || t('checkout.fields.transaction');
  const reason = explain(payment?.failure)?.[1];
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<ImageZolvard type={payment?.failure ? 'redX' : 'success'} />}
      titleText={t(payment?.failure ? 'trade.errors.transaction' : 'general.success.title')}
      infoText={reason ? [title, t(reason), t('checkout.errors.notCharged')].join('\n\n') : title}
      firstButtonText={t('general.ok')}
      onFirstButtonClick={acknowledgePayment}
    />
  );
}
