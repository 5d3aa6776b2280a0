import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button, type ButtonType } from '@/components/controls/Button/Button';
import { ExtendedModal } from '@/components/dialogs/ExtendedModal/ExtendedModal';
import { webDepth } from '@/components/dialogs/ExtendedModal/webDepth';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  isVisible: boolean;
  icon?: ReactNode;
  titleText?: string;
  infoText?: string;
  /** Between the texts and the buttons. */
  children?: ReactNode;
  /** On the right. */
  firstButtonText?: string;
  onFirstButtonClick?: () => unknown;
  firstButtonType?: ButtonType;
  /** On the left. */
  secondButtonText?: string;
  onSecondButtonClick?: () => unknown;
};

/** Room for two buttons while the phone stands upright, and for few lines on a small one that lies on its side. */
const MIN_WIDTH = 500;

/** The dialog over a game that lies on its side. */
export function CustomHorizontalModal({
  isVisible,
  icon,
  titleText,
  infoText,
  children,
  firstButtonText,
  onFirstButtonClick,
  firstButtonType,
  secondButtonText,
  onSecondButtonClick,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { windowWidth } = useDimensions();
  return (
    <ExtendedModal
      isVisible={isVisible}
      label={titleText}
      withToasts
      animationIn="zoomIn"
      animationOut="fadeOut"
      animationOutTiming={200}
      style={[styles.frame, { minWidth: Math.min(MIN_WIDTH, windowWidth - 20) }]}
    >
      <View style={styles.card}>
        <ScrollView style={styles.scroll} bounces={false}>
          <BlockHeader type="emptyState" emptyStateIcon={icon} title={titleText} text={infoText} />
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          {secondButtonText && onSecondButtonClick && (
            <Button
              type="outline"
              size="md"
              title={secondButtonText}
              debouncedPress
              onPress={onSecondButtonClick}
              containerStyle={styles.button}
              textStyles={styles.secondButtonText}
            />
          )}
          {firstButtonText && onFirstButtonClick && (
            <Button
              type={firstButtonType}
              size="md"
              title={firstButtonText}
              debouncedPress
              onPress={onFirstButtonClick}
              containerStyle={[styles.button, styles.first]}
            />
          )}
        </View>
      </View>
    </ExtendedModal>
  );
}

const createStyles = (theme: ThemeName) => {
  const { modal, text } = themePalettes[theme];
  return StyleSheet.create({
    frame: { width: '65%', maxWidth: scale(600), alignSelf: 'center', paddingVertical: verticalScale(10) },
    card: {
      flexShrink: 1,
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(16),
      borderRadius: moderateScale(20),
      backgroundColor: modal.background,
      boxShadow: isWeb ? webDepth(modal) : '0 8px 48px rgba(23, 24, 28, 0.2)',
    },
    scroll: { flexGrow: 0 },
    buttons: {
      flexDirection: 'row',
      alignItems: 'center', // one title may take two lines
      justifyContent: 'space-between',
      marginTop: verticalScale(16),
    },
    button: { width: '49%' },
    first: { marginLeft: 'auto' },
    secondButtonText: { color: text.secondary },
  });
};
