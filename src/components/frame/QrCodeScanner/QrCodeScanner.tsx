import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/controls/Button/Button';
import { ExtendedModal } from '@/components/dialogs/ExtendedModal/ExtendedModal';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { useTexts } from '@/i18n/useTexts';
import { askForCamera, QrCamera } from '@/platform/qrCamera';
import { MAX_WINDOW_WIDTH, useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isAndroid, isWeb } from '@/utils/env';

type ScannerProps = {
  isVisible: boolean;
  title: string;
  titleScanned: string;
  text: string;
  onClose: () => void;
  /** Told the first code that is read, a moment after it shows as read. */
  onScanned: (text: string) => void;
};

export function QrCodeScanner(scanner: ScannerProps) {
  const { theme } = useTheme();
  return (
    <ExtendedModal
      isVisible={scanner.isVisible}
      label={scanner.title}
      onRequestClose={scanner.onClose}
      animationIn="slideInRight"
      animationOut="slideOutRight"
      backdropColor={themePalettes[theme].modal.qrScannerOverlay}
      backdropOpacity={1}
    >
      <Scanner {...scanner} />
    </ExtendedModal>
  );
}

function Scanner({ isVisible, title, titleScanned, text, onClose, onScanned }: ScannerProps) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { windowWidth } = useDimensions();
  const insets = useSafeAreaInsets();
  const [isAllowed, setIsAllowed] = useState<boolean>();
  const [isScanned, setIsScanned] = useState(false);

  useEffect(() => {
    askForCamera().then(setIsAllowed, () => setIsAllowed(false));
  }, []);

  const isRead = useRef(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), [isVisible]); // whoever closes it meanwhile wants no code
  const scan = (code: string) => {
    if (isRead.current) return; // the camera may tell twice before this is drawn anew
    isRead.current = true;
    setIsScanned(true);
    pause.current = setTimeout(() => onScanned(code), 1000);
  };

  return (
    <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <StatusBar style="light" />
      <NavigationBarModal onBack={onClose} />
      {isAllowed === false ? (
        <View style={styles.refusal}>
          <Text style={styles.title}>{t('qrCodeScanner.noAccessToCamera')}</Text>
          {!isWeb && (
            <Button type="outline" title={t('qrCodeScanner.openSettings')} onPress={() => Linking.openSettings()} />
          )}
        </View>
      ) : (
        <>
          <View style={[styles.frame, isScanned && styles.scanned]}>
            {/* Android shows a square picture, and the frame its upper part. */}
            <View style={isAndroid ? { width: '100%', height: windowWidth } : StyleSheet.absoluteFill}>
              {isAllowed && <QrCamera onScanned={isScanned ? undefined : scan} onRefused={() => setIsAllowed(false)} />}
            </View>
          </View>
          <View aria-live="polite" style={styles.texts}>
            <Text style={styles.title}>{isScanned ? titleScanned : title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    page: {
      flex: 1,
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_WINDOW_WIDTH,
      paddingHorizontal: scale(16),
    },
    refusal: { marginTop: scale(200), gap: 16 },
    frame: {
      height: scale(285),
      marginTop: scale(24),
      borderWidth: 2,
      borderRadius: 10,
      borderColor: text.onLight,
      overflow: 'hidden',
    },
    scanned: { borderColor: border.accent },
    texts: { marginTop: scale(40), gap: scale(8) },
    title: { ...font({ size: 22, height: 28, weight: '700' }), textAlign: 'center', color: text.onLight },
    text: { ...font({ size: 15, height: 22, weight: '400' }), textAlign: 'center', color: text.onLight },
  });
};
