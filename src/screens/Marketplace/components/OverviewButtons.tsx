/*
 * Chooses what can be done at the bottom of an offer's page. The owner of a listed pet gets a
 * delist button, whose press fills the state that the withdrawal modal reads. Another player gets
 * a buy button while an order exists, and a dialog stands between that button and the checkout
 * route. No transaction is sent from here.
 */
import { useState } from 'react';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { DelistNftModal, type OwnOffer } from './DelistNftModal';
import type { OfferDetails } from './OverviewPage';

/** Buys another player's pet, or withdraws the player's own. */
export function OverviewButtons({ offer }: { offer: OfferDetails }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const question = useVisibleHook();
  // Keeps the pet and its cancel values as they were at the press, so the modal doesn't depend on
  // the current `order`. It goes back to undefined when the modal closes.
  const [delisted, setDelisted] = useState<OwnOffer>();
  const { pet, order, owner, isOwner, cancelTransactionValuesStringified } = offer;

  if (isOwner) {
    return (
      <>
        {order && Boolean(cancelTransactionValuesStringified) && (
          <ButtonsBottom
            safe
            buttonType="critical"
            title={t('general.BUTTONS.delistNft')}
            onPress={() => setDelisted({ pet, cancelTransactionValuesStringified })}
          />
        )}
        {/* The order may be gone before the player has seen how its withdrawal ended. */}
        <DelistNftModal offer={delisted} onClose={() => setDelisted(undefined)} shouldPop />
      </>
    );
  }
  // From here on the viewer isn't the owner. Without an order there is no price to show, and the
  // code below reads `order` without checking it again.
  if (!order) return null;
  return (
    <>
      <ButtonsBottom
        safe
        title={t('general.BUTTONS.buyForWithAmount', {
          amount: priceString(balanceFromWei(order.priceZlvAmountWei).valueLong, Coin.zlv),
        })}
        onPress={question.open}
      />
      <CustomModal
        isVisible={question.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('MarketPlace.MarketPlaceOverview.proceedToCheckoutModal.title')}
        infoText={t('MarketPlace.MarketPlaceOverview.proceedToCheckoutModal.text')}
        firstButtonText={t('general.BUTTONS.continue')}
        onFirstButtonClick={() => {
          question.close();
          // The dialog is closed first because pushing a route doesn't reset its state by itself.
          push(ROUTES.MARKETPLACE_BUY_CHECKOUT, { pet, order, owner });
        }}
        secondButtonText={t('general.BUTTONS.cancel')}
        onSecondButtonClick={question.close}
      />
    </>
  );
}
