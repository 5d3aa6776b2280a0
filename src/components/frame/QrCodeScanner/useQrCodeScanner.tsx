import { useEffect, useState } from 'react';
import { Pressable } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { hasCamera } from '@/platform/qrCamera';
import { scale, verticalScale } from '@/theme/scaling';
import { isIOS } from '@/utils/env';
import { QrCodeScanner } from './QrCodeScanner';

export type QrScannerPurpose = 'wallet' | 'referral' | 'verify';

/** Lets a text field be filled from a QR code: its button stands in the field, its dialog anywhere in the screen. */
export function useQrCodeScanner(purpose: QrScannerPurpose, onScanned: (text: string) => void, onOpen?: () => void) {
  const { t } = useTexts();
  const [isVisible, setIsVisible] = useState(false);
  const [isCameraAvailable, setIsCameraAvailable] = useState(true);

  useEffect(() => {
    hasCamera().then(setIsCameraAvailable, () => setIsCameraAvailable(false));
  }, []);

  return {
    scannerModal: () => (
      <QrCodeScanner
        isVisible={isVisible}
        title={t('qrCodeScanner.title')}
        titleScanned={t(`qrCodeScanner.${purpose}.titleScanned`)}
        text={t(`qrCodeScanner.${purpose}.text`)}
        onClose={() => setIsVisible(false)}
        onScanned={text => {
          onScanned(text);
          setIsVisible(false);
        }}
      />
    ),
    scanButton: (disabled = false) =>
      isCameraAvailable ? (
        <Pressable
          role="button"
          aria-label={t('qrCodeScanner.title')}
          hitSlop={15}
          disabled={disabled}
          onPress={() => {
            setIsVisible(true);
            onOpen?.();
          }}
          style={{
            position: 'absolute',
            zIndex: 5,
            right: scale(16),
            top: verticalScale(isIOS ? 13 : 14),
            opacity: disabled ? 0.5 : 1,
          }}
        >
          <Icon name={ICON_NAMES.SCAN} color="secondary" />
        </Pressable>
      ) : null,
  };
}
