import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertCard, type AlertCardType } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button, type ButtonType } from '@/components/controls/Button/Button';
import { Checkbox } from '@/components/controls/Checkbox/Checkbox';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { ExtendedModal } from '@/components/dialogs/ExtendedModal/ExtendedModal';
import { onceShown } from '@/components/dialogs/ExtendedModal/onceShown';
import { webDepth } from '@/components/dialogs/ExtendedModal/webDepth';
import { MAX_WINDOW_WIDTH, useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  isVisible?: boolean;
  icon?: ReactNode;
  titleText?: string;
  infoText?: string;
  /** Runs on in the info text, in the accent colour. */
  additionalText?: string;
  alertText?: string;
  alertType?: AlertCardType;
  checkboxText?: string;
  disableFirstButtonIfNotCheckboxEnabled?: boolean;
  firstButtonText?: string;
  onFirstButtonClick?: () => unknown;
  firstButtonType?: ButtonType;
  firstButtonLoading?: boolean;
  firstButtonDisabled?: boolean;
  secondButtonText?: string;
  onSecondButtonClick?: () => unknown;
  secondButtonDisabled?: boolean;
  /** A browser's Escape key and way back; by default they press the second button, which as a rule changes nothing. */
  onRequestClose?: () => unknown;
  useFullScreenOverlay?: boolean;
  /** Covers whatever lies behind the dialog. */
  backdrop?: ReactNode;
};

function CentredDialog({
  isVisible = false,
  icon,
  titleText,
  infoText,
  additionalText,
  alertText,
  alertType,
  checkboxText,
  disableFirstButtonIfNotCheckboxEnabled = false,
  firstButtonText,
  onFirstButtonClick,
  firstButtonType,
  firstButtonLoading,
  firstButtonDisabled = false,
  secondButtonText,
  onSecondButtonClick,
  secondButtonDisabled = false,
  onRequestClose = secondButtonDisabled ? undefined : onSecondButtonClick,
  useFullScreenOverlay,
  backdrop,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { isVeryLowWindow } = useDimensions();
  const [isTicked, setIsTicked] = useState(false);
  if (!isVisible && isTicked) setIsTicked(false); // every showing asks anew

  return (
    <ExtendedModal
      isVisible={isVisible}
      label={titleText}
      withToasts
      useFullScreenOverlay={useFullScreenOverlay}
      backdrop={backdrop}
      onRequestClose={isWeb ? onRequestClose : undefined} // on phones its buttons are the only way out
      animationIn="zoomIn"
      animationOut="fadeOut"
      animationOutTiming={200}
      style={styles.frame}
    >
      <View style={styles.plate}>
        <View style={[styles.card, isVeryLowWindow && styles.low]}>
          <FadingScrollView style={styles.scroll} bounces={false}>
            <BlockHeader
              type="emptyState"
              emptyStateIcon={icon}
              title={titleText}
              text={infoText}
              additionalText={additionalText}
            />
            {Boolean(alertText) && <AlertCard type={alertType} text={alertText} containerStyle={styles.item} />}
          </FadingScrollView>
          {Boolean(checkboxText) && (
            <Checkbox
              label={checkboxText}
              enabled={isTicked}
              onPress={() => setIsTicked(!isTicked)}
              customStyles={styles.item}
            />
          )}
          <View style={styles.buttons}>
            {firstButtonText && onFirstButtonClick && (
              <Button
                type={firstButtonType}
                title={firstButtonText}
                loading={firstButtonLoading}
                disabled={firstButtonDisabled || (disableFirstButtonIfNotCheckboxEnabled && !isTicked)}
                debouncedPress
                onPress={onFirstButtonClick}
              />
            )}
            {secondButtonText && onSecondButtonClick && (
              <Button
                type="outline"
                size="md"
                title={secondButtonText}
                disabled={secondButtonDisabled}
                debouncedPress
                onPress={onSecondButtonClick}
                style={styles.secondButton}
                textStyles={styles.secondButtonText}
              />
            )}
          </View>
        </View>
      </View>
    </ExtendedModal>
  );
}

/** The centred dialog: a press beside it doesn't close it. */
export const CustomModal = onceShown(CentredDialog);

const createStyles = (theme: ThemeName) => {
  const { modal, text } = themePalettes[theme];
  const borderRadius = moderateScale(20);
  return StyleSheet.create({
    frame: { width: '100%', maxWidth: MAX_WINDOW_WIDTH, alignSelf: 'center', padding: scale(10) },
    plate: {
      flexShrink: 1,
      borderRadius,
      backgroundColor: modal.shadowColor,
      boxShadow: isWeb ? webDepth(modal) : '0 8px 48px rgba(23, 24, 28, 0.2)',
    },
    card: {
      flexShrink: 1,
      marginBottom: verticalScale(4),
      paddingHorizontal: scale(16),
      paddingTop: verticalScale(40),
      paddingBottom: verticalScale(30),
      borderRadius,
      backgroundColor: modal.background,
    },
    low: { paddingTop: verticalScale(14), paddingBottom: verticalScale(14) },
    scroll: { flexGrow: 0 },
    item: { marginVertical: verticalScale(6) },
    buttons: { marginTop: verticalScale(20), gap: verticalScale(8) },
    secondButton: { height: verticalScale(46) },
    secondButtonText: { color: text.secondary, textAlign: 'center' },
  });
};
