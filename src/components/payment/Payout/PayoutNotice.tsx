/*
 * Tells of waiting payouts in a dialog, one after another, and leads to the wallet tab where each
 * is finished. `news` is the first payout not yet told; `tell` marks it and opens the dialog,
 * unless the player is already in that tab. What was told is kept in component state, so it is
 * forgotten on unmount.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { root } from '@/navigation/core';
import { parentsOf, ROUTES } from '@/navigation/routes';
import { useForgottenPayouts } from '@/providers/HeldBalanceProvider/useForgottenPayouts';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

const tabs = {
  gaming: { tab: ROUTES.WALLET_GAMING_TAB, main: ROUTES.WALLET_GAMING_MAIN, coin: Coin.vzlv },
  rewards: { tab: ROUTES.WALLET_REWARDS_TAB, main: ROUTES.WALLET_REWARDS_MAIN, coin: Coin.vzlvp },
} as const;

/** Tells of a payout that nobody fetches, and leads to where it's finished. */
export function PayoutNotice() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const payouts = useForgottenPayouts();
  /** By their nonces. */
  const [told, setTold] = useState<string[]>([]);
  // With nonces 5 and 6 waiting and 5 told, this is 6.
  const news = payouts.find(({ nonce }) => !told.includes(nonce));
  /** Stays readable while the dialog closes. */
  const [shown, setShown] = useState<typeof news>();
  const [isOpen, setIsOpen] = useState(false);
  const isVisible = isOpen && payouts.some(({ nonce }) => nonce === shown?.nonce); // else finished elsewhere

  const tell = useEffectEvent(() => {
    if (!news) return;
    // Marked before the route is checked, so a payout passed over in its own tab isn't announced
    // later either.
    setTold([...told, news.nonce]);
    const here = root.getCurrentRoute()?.name;
    if (here && parentsOf(here).includes(tabs[news.kind].tab)) return; // which says so itself
    setShown(news);
    setIsOpen(true);
  });
  // Depends on the nonce rather than the object, so a reloaded list with the same payout triggers
  // nothing. A payout that arrives while the dialog is open waits until it closes.
  useEffect(() => {
    if (!isVisible) tell();
  }, [isVisible, news?.nonce]);

  return (
    <CustomModal
      isVisible={isVisible}
      icon={<ImageZolvard type="attention" />}
      titleText={t('wallet.payoutWaiting.title')}
      infoText={
        shown &&
        t('wallet.payoutWaiting.text', {
          amount: `${balanceFromWei(shown.amountWei).valueLong} ${tabs[shown.kind].coin}`,
        })
      }
      firstButtonText={t('wallet.payoutWaiting.button')}
      onFirstButtonClick={() => {
        // `shown` is kept, as the text still needs it while the dialog closes.
        setIsOpen(false);
        if (shown) navigate(tabs[shown.kind].main);
      }}
      secondButtonText={t('general.BUTTONS.maybeLater')}
      onSecondButtonClick={() => setIsOpen(false)}
      useFullScreenOverlay // wherever the player is
    />
  );
}
