import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { DropdownText } from '@/components/controls/DropdownText/DropdownText';
import { HowItWorks } from '@/components/controls/HowItWorks/HowItWorks';
import type { IconName } from '@/components/controls/Icon/Icon';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { FittedPicture } from './FittedPicture';

type Props = {
  /** An empty state is centred and may have a picture. */
  type?: 'primary' | 'emptyState';
  title?: string;
  /** In the title's place. */
  titleComponent?: ReactNode;
  /** Runs on in the title, in the accent colour. */
  additionalTitle?: string;
  titleColor?: string;
  isOnlyWhite?: boolean;
  /** For a page that says one thing. */
  isBig?: boolean;
  text?: string;
  /** In the paragraph's place. */
  textComponent?: ReactNode;
  /** Runs on in the paragraph, in the accent colour. */
  additionalText?: string;
  emptyStateIcon?: ReactNode;
  componentBetweenImageAndText?: ReactNode;
  /** Adds a plus button beside the title, with its `loading` and `disabled` states. */
  onAdditionalButtonPress?: () => void;
  /** What it does; the title if absent. */
  additionalButtonLabel?: string;
  loading?: boolean;
  disabled?: boolean;
  /** Stands last in the title's row. */
  additionalComponent?: ReactNode;
  dropDownText?: string;
  /** Adds a link to an explanation, with its text and icon. */
  textInfoOnPress?: () => void;
  textInfo?: string;
  iconName?: IconName;
  iconSize?: number;
  iconDirection?: 'left' | 'right';
  containerStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A title with a paragraph under it. */
export function BlockHeader({
  type = 'primary',
  title,
  titleComponent,
  additionalTitle,
  titleColor,
  isOnlyWhite = false,
  isBig = false,
  text,
  textComponent,
  additionalText,
  emptyStateIcon,
  componentBetweenImageAndText,
  onAdditionalButtonPress,
  additionalButtonLabel,
  loading = false,
  disabled = false,
  additionalComponent,
  dropDownText,
  textInfoOnPress,
  textInfo,
  iconName,
  iconSize,
  iconDirection,
  containerStyle,
  titleContainerStyle,
  titleStyle,
  textStyle,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { isFlatWindow } = useDimensions();
  const isEmptyState = type === 'emptyState';
  return (
    <>
      {isEmptyState && Boolean(emptyStateIcon) && !isFlatWindow && (
        <FittedPicture style={styles.picture}>{emptyStateIcon}</FittedPicture>
      )}
      {componentBetweenImageAndText}
      <View style={containerStyle}>
        <View style={[onAdditionalButtonPress ? styles.row : styles.column, titleContainerStyle]}>
          {Boolean(titleComponent ?? title) && (
            <Text
              role="heading"
              style={[
                isEmptyState ? styles.emptyTitle : styles.title,
                Boolean(onAdditionalButtonPress) && styles.shrinking,
                titleColor !== undefined && { color: titleColor },
                isOnlyWhite && styles.white,
                isBig && styles.bigTitle,
                titleStyle,
              ]}
            >
              {titleComponent ?? title}
              {additionalTitle && <Text style={styles.additionalTitle}>{additionalTitle}</Text>}
            </Text>
          )}
          {onAdditionalButtonPress && (
            <Button
              size="md"
              iconName="plus"
              iconColor={styles.plus.color}
              aria-label={additionalButtonLabel ?? title}
              debouncedPress
              loading={loading}
              disabled={disabled}
              onPress={onAdditionalButtonPress}
            />
          )}
          {additionalComponent}
        </View>
        <DropdownText text={dropDownText} />
        {Boolean(textComponent ?? text) && (
          <Text
            style={[
              styles.text,
              isEmptyState && styles.centred,
              isOnlyWhite && styles.white,
              isBig && styles.bigText,
              textStyle,
            ]}
          >
            {textComponent ?? text}
            {additionalText && <Text style={styles.additionalText}>{additionalText}</Text>}
          </Text>
        )}
        {textInfoOnPress && (
          <HowItWorks
            onPress={textInfoOnPress}
            textInfo={textInfo}
            iconName={iconName}
            iconSize={iconSize}
            iconDirection={iconDirection}
          />
        )}
      </View>
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    picture: { alignItems: 'center', marginBottom: verticalScale(24) },
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
    column: { alignItems: 'center' },
    shrinking: { flexShrink: 1 },
    title: {
      ...font({ size: 22, height: 30, weight: '700' }),
      alignSelf: 'flex-start',
      maxWidth: '100%', // a single long word breaks, too
      marginBottom: verticalScale(6),
      color: text.primary,
    },
    emptyTitle: {
      ...font({ size: 22, height: 30, weight: '800' }),
      maxWidth: '100%',
      marginBottom: verticalScale(8),
      color: text.primary,
      textAlign: 'center',
    },
    additionalTitle: { ...font({ size: 22, height: 30, weight: '800' }), color: text.accent },
    plus: { color: text.onDark },
    text: { ...font({ size: 15, height: 22 }), color: text.secondary, letterSpacing: 0.16 },
    additionalText: { ...font({ weight: '700' }), color: text.accent },
    centred: { textAlign: 'center' },
    white: { color: text.white },
    bigTitle: { ...font({ size: 32, height: 40, weight: '800' }), letterSpacing: -0.4 },
    bigText: font({ size: 16, height: 24, weight: '500' }),
  });
};
