import { useState } from 'react';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { useOperations } from '@/providers/WalletProvider/WalletProvider';
import { DealOverError, useDeals } from '../useDeals';
import { DealConfirmation } from './DealConfirmation';

export type OwnOffer = {
  pet: { id: string; name: string; imageUrl: string };
  cancelTransactionValuesStringified?: string | null;
};

type Props = {
  /** The offer in question, until the player has answered. */
  offer: OwnOffer | undefined;
  onClose: () => void;
  /** The result takes the place of all that lies over the main tabs. */
  shouldPop?: boolean;
};

/** Takes an offer of the player's own off the marketplace, from the question to the result. */
export function DelistNftModal({ offer, onClose, shouldPop = false }: Props) {
  const { t } = useTexts();
  const { navigate, popToTop } = useNavigation();
  const { fee } = useOperations();
  const { withdraw } = useDeals();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const confirmation = useVisibleHook();
  const [isDelisting, setIsDelisting] = useState(false);
  // It may be gone from the screen when the wallet is through with it.
  const [chosen, setChosen] = useState(offer);
  if (offer && offer !== chosen) setChosen(offer);
  if (!chosen) return null;
  const { pet, cancelTransactionValuesStringified } = chosen;

  async function delist() {
    if (!cancelTransactionValuesStringified) return;
    setIsDelisting(true);
    try {
      const transactionResult = await withdraw(pet, cancelTransactionValuesStringified);
      if (shouldPop) popToTop();
      navigate(ROUTES.MARKETPLACE_DELIST_SUCCESS, { petName: pet.name, petImg: pet.imageUrl, transactionResult });
    } catch (failure) {
      if (failure instanceof DealOverError) {
        toastSuccess(t('MarketPlace.DelistNftModal.sold.title'), t('MarketPlace.DelistNftModal.sold.text'));
      } else if (!handleBlockchainErrors(failure)) errorsHandler(failure, true);
    }
    setIsDelisting(false);
  }

  return (
    <>
      <CustomModal
        isVisible={offer !== undefined}
        icon={<ImageZolvard type="attention" />}
        titleText={t('MarketPlace.DelistNftModal.title')}
        infoText={t('MarketPlace.DelistNftModal.text')}
        firstButtonText={t('general.BUTTONS.delist')}
        onFirstButtonClick={() => {
          onClose();
          confirmation.open();
        }}
        secondButtonText={t('general.BUTTONS.cancel')}
        onSecondButtonClick={onClose}
      />
      <DealConfirmation
        sheet={confirmation}
        deal={{ kind: 'delist', pet }}
        fee={fee?.nftTransfer}
        rowsCount={5}
        onConfirm={delist}
      />
      <ModalLoader isVisible={isDelisting} text={t('checkout.loadingPurchasing')} />
      {renderBlockchainErrorsModal()}
    </>
  );
}
