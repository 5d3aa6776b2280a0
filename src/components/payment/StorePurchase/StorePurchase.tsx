import { Animation } from '@/components/controls/Animation/Animation';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { useStorePurchase } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { stylesAnimation } from '@/theme/styles';

/** Stands over a checkout while the app store sells, and tells what went wrong. */
export function StorePurchase() {
  const { t } = useTexts();
  const { isStoreError, isStoreLoading, storeErrorType, storeLoadingType, storeErrorCode, hideModal } =
    useStorePurchase();
  const message =
    storeErrorType === 'NONE'
      ? ''
      : t(`checkout.storePurchase.storePurchaseError.${storeErrorType}.message`, { code: storeErrorCode });
  return (
    <>
      <CustomModal
        isVisible={isStoreError}
        icon={<Animation animation="cry" style={stylesAnimation()} />}
        titleText={
          storeErrorType === 'NONE' ? '' : t(`checkout.storePurchase.storePurchaseError.${storeErrorType}.title`)
        }
        infoText={storeErrorCode ? message : message.split('\n')[0]} // the second line tells the code
        firstButtonText={t('checkout.storePurchase.button')}
        onFirstButtonClick={hideModal}
      />
      <ModalLoader
        isVisible={isStoreLoading}
        text={storeLoadingType === 'NONE' ? '' : t(`checkout.storePurchase.loadings.${storeLoadingType}`)}
        timeout={0}
      />
    </>
  );
}
