import { Linking } from 'react-native';
import { useTexts } from '@/i18n/useTexts';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { toastError } from '@/providers/errors/toasts';
import { getApkUrl, getAppStoreUrl, isIOS } from '@/utils/env';
import { OverlayModal } from './OverlayModal';

type Props = {
  isVisible: boolean;
  setIsVisible?: (value: boolean) => void;
  isOptional?: boolean;
};

/** Stays open after its button: only a new build, or "Not Now" where it is offered, ends it. */
export function UpdateRequiredState({ isVisible, setIsVisible, isOptional = false }: Props) {
  const { t } = useTexts();
  const store = isIOS ? 'App' : 'Play';

  const update = async () => {
    if (!isIOS) return openUrlOrShowError(getApkUrl());
    try {
      await Linking.openURL(getAppStoreUrl());
    } catch {
      toastError(t('AppState.UpdateRequiredState.error', { store }));
    }
  };

  return (
    <OverlayModal
      isVisible={isVisible}
      animation="dancing"
      titleText={t('AppState.UpdateRequiredState.title')}
      infoText={t('AppState.UpdateRequiredState.text', { store })}
      firstButtonText={t('AppState.UpdateRequiredState.button')}
      onFirstButtonClick={update}
      secondButtonText={isOptional ? t('AppState.UpdateRequiredState.cancel') : undefined}
      onSecondButtonClick={() => setIsVisible?.(false)}
    />
  );
}
