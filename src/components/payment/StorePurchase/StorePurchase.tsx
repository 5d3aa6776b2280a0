import { Animation } from '@/components/controls/Animation/Animation';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import type { StorePurchaseStage } from '@/providers/StorePurchaseProvider/StorePurchaseProvider';
import { stylesAnimation } from '@/theme/styles';

type Props = {
  isStoreError: boolean;
  isStoreLoading: boolean;
  errorType: StorePurchaseStage;
  loadingType: StorePurchaseStage;
  errorCode: string;
  /** Called by the button of the error dialog. */
  action: () => void;
};

/** Stands over a checkout while the app store sells, and tells what went wrong. */
export function StorePurchase({ isStoreError, isStoreLoading, errorType, loadingType, errorCode, action }: Props) {
  const { t } = useTexts();
  const message =
    errorType === 'NONE'
      ? ''
      : t(`checkout.storePurchase.storePurchaseError.${errorType}.message`, { code: errorCode });
  return (
    <>
      <CustomModal
        isVisible={isStoreError}
        icon={<Animation animation="cry" style={stylesAnimation()} />}
        titleText={errorType === 'NONE' ? '' : t(`checkout.storePurchase.storePurchaseError.${errorType}.title`)}
        infoText={errorCode ? message : message.split('\n')[0]} // the second line tells the code
        firstButtonText={t('checkout.storePurchase.button')}
        onFirstButtonClick={action}
      />
      <ModalLoader
        isVisible={isStoreLoading}
        text={loadingType === 'NONE' ? '' : t(`checkout.storePurchase.loadings.${loadingType}`)}
        timeout={0}
      />
    </>
  );
}
