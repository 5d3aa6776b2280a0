import { useEffect, useEffectEvent, useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { usePressGuard } from '@/hooks/usePressGuard';
import type { TextKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { explain } from '@/providers/errors/explain';
import { toastHide } from '@/providers/errors/toasts';
import type { EndedCharge } from '@/providers/WalletProvider/charges/news';
import type { Payment } from '@/providers/WalletProvider/payments/payment';
import { useBalances, usePurchases } from '@/providers/WalletProvider/WalletProvider';

/** Tells how a purchase ended whose screen is gone: the app was closed meanwhile, or the player went elsewhere. */
export function PaymentNotice() {
  const { t } = useTexts();
  const { isSplashAnimationComplete } = useAppLoading();
  const { endedPayment, acknowledgePayment, endedCharge, acknowledgeCharge } = usePurchases();
  const { reloadBalance, getUserBalance } = useBalances();
  /** Stays readable while the dialog closes, and until then, whatever ends meanwhile. */
  const [shown, setShown] = useState<Payment | EndedCharge>();
  const ended = shown && shown === endedCharge ? endedCharge : (endedPayment ?? endedCharge);
  const isVisible = isSplashAnimationComplete && !!ended;
  if (ended && ended !== shown) setShown(ended);

  const refresh = useEffectEvent(() => {
    toastHide(); // it may say that nobody knows yet
    void reloadBalance(true);
    void getUserBalance();
  });
  useEffect(() => {
    if (isVisible) refresh();
  }, [isVisible, ended]);

  const acknowledge = () => (ended && ended === endedPayment ? acknowledgePayment(ended) : acknowledgeCharge());
  const counts = usePressGuard(1000); // the next notice takes the place of this one at once

  const title = shown?.title || t('checkout.fields.transaction');
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<ImageZolvard type={shown && isFailed(shown) ? 'redX' : 'success'} />}
      titleText={t(shown ? titleOf(shown) : 'general.success.title')}
      infoText={[title, ...(shown ? reasonsOf(shown).map(key => t(key)) : [])].join('\n\n')}
      firstButtonText={t('general.ok')}
      onFirstButtonClick={acknowledge}
      onRequestClose={() => counts() && acknowledge()}
      useFullScreenOverlay // wherever the player is
    />
  );
}

const isFailed = (ended: Payment | EndedCharge) => ('isBought' in ended ? !ended.isBought : !!ended.failure);

function titleOf(ended: Payment | EndedCharge): TextKey {
  if (!isFailed(ended)) return 'general.success.title';
  return ('failure' in ended && explain(ended.failure)?.[0]) || 'trade.errors.transaction';
}

/** Why it failed, and what that has cost. */
function reasonsOf(ended: Payment | EndedCharge): TextKey[] {
  if ('isBought' in ended) return ended.isBought ? [] : ['checkout.errors.balanceNotCharged'];
  const reason = explain(ended.failure)?.[1];
  return reason ? [reason, 'checkout.errors.notCharged'] : [];
}
