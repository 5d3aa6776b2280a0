import { useContext, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ExtendedModal } from '@/components/dialogs/ExtendedModal/ExtendedModal';
import { onceShown } from '@/components/dialogs/ExtendedModal/onceShown';
import { useTexts } from '@/i18n/useTexts';
import { OuterScreen } from '@/navigation/OuterScreen';
import { startShowing, useIsPaying } from '@/providers/WalletProvider/waiting';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isDesktop } from '@/utils/env';

type Props = {
  isVisible: boolean;
  text?: string;
  /**
   * The ms after which the player may hide the dialog while the work goes on; 0 means never. From the moment when its
   * screen waits for a payment it is never, whatever stands here: who could leave would pay again.
   */
  timeout?: number;
  /** Called with false by the cancel button; without it the dialog hides itself until the next busy time. */
  setIsVisible?: (value: boolean) => void;
};

function BusyDialog({ isVisible, text, timeout = 25_000, setIsVisible }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const [isTimedOut, setIsTimedOut] = useState(false);
  const [isCancelled, setIsCancelled] = useState(false);
  const screen = useContext(OuterScreen);
  const isPaying = useIsPaying();
  const [hasPaid, setHasPaid] = useState(false);
  if (isVisible && isPaying && !hasPaid) setHasPaid(true);
  if (!isVisible && hasPaid) setHasPaid(false);

  useEffect(() => {
    if (!isVisible) return;
    Keyboard.dismiss();
    Console.log('[ModalLoading] Start loading');
    const timer =
      timeout &&
      setTimeout(() => {
        Console.log('[ModalLoading] Loading timeout');
        setIsTimedOut(true);
      }, timeout);
    return () => {
      clearTimeout(timer);
      setIsTimedOut(false);
      setIsCancelled(false);
    };
  }, [isVisible, timeout]);

  // Whoever hides the dialog after the payment shows its end; who has left before it won't.
  useEffect(() => (hasPaid ? startShowing(screen) : undefined), [hasPaid, screen]);

  return (
    <ExtendedModal
      isVisible={isVisible && (!isCancelled || hasPaid)}
      isBusy
      label={text ?? t('general.loading')}
      backdropColor="transparent"
      animationIn={isDesktop ? 'fadeIn' : 'bounceInLeft'}
      animationOut={isDesktop ? 'fadeOut' : 'bounceOutRight'}
      useFullScreenOverlay
      style={styles.frame}
    >
      <View style={styles.plate}>
        <View style={styles.card}>
          <LoadingComponent text={text} />
          {isTimedOut && timeout !== 0 && !hasPaid && (
            <Button
              type="text"
              size="md"
              title={t('general.cancel')}
              containerStyle={styles.cancel}
              onPress={() => (setIsVisible ? setIsVisible(false) : setIsCancelled(true))}
            />
          )}
        </View>
      </View>
    </ExtendedModal>
  );
}

/** Stands over the screen while a request, a purchase or a transaction runs. */
export const ModalLoader = onceShown(BusyDialog);

const createStyles = (theme: ThemeName) => {
  const { modal, border } = themePalettes[theme];
  return StyleSheet.create({
    frame: { alignItems: 'center' },
    plate: {
      minWidth: scale(150),
      maxWidth: scale(240),
      marginBottom: verticalScale(48),
      borderRadius: 12,
      backgroundColor: modal.shadowColor,
      boxShadow: '0 8px 32px rgba(23, 24, 28, 0.16)',
    },
    card: {
      alignItems: 'center',
      marginBottom: verticalScale(4),
      paddingHorizontal: 20,
      paddingVertical: 12,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: modal.background,
    },
    cancel: { alignSelf: 'center', marginTop: 5 },
  });
};
