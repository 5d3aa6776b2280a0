import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon, ICON_NAMES, type IconName } from '@/components/controls/Icon/Icon';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { type CardPress, useCardPress } from '@/hooks/useCardPress';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { BusyVeil } from './BusyVeil';

type Props = CardPress & {
  title?: string;
  text?: string;
  icon?: ReactNode;
  /** In place of `icon`. */
  iconName?: IconName;
  /** Beside the icon. */
  iconNameText?: string;
  disabled?: boolean;
  loading?: boolean;
  loadingText?: string;
  withArrow?: boolean;
  /** Given where one of several cards can be chosen. */
  isSelected?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the title. */
  textStyle?: StyleProp<TextStyle>;
  /** Of the text under it. */
  labelStyle?: StyleProp<TextStyle>;
};

/** A choice as wide as the screen: a picture, a title and what it means. */
export function ClickableCard({
  title,
  text,
  icon,
  iconName,
  iconNameText,
  disabled = false,
  loading = false,
  loadingText,
  withArrow = false,
  isSelected,
  containerStyle,
  textStyle,
  labelStyle,
  ...press
}: Props) {
  const styles = useThemedStyles(createStyles);
  const handlePress = useCardPress(press);
  return (
    <Touchable
      {...AT_ONCE}
      role={isSelected === undefined ? 'button' : 'radio'}
      aria-checked={isSelected}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={handlePress}
      style={[disabled && styles.disabled, containerStyle]}
    >
      {({ pressed }) => (
        <Raised
          isPressed={pressed}
          lip={4}
          lipStyle={[styles.lip, isSelected && styles.selectedLip]}
          style={[styles.card, isSelected && styles.selectedCard]}
        >
          <View style={styles.picture}>
            {iconName ? <Icon name={iconName} /> : icon}
            {iconNameText ? <Text style={styles.title}>{iconNameText}</Text> : null}
          </View>
          <View style={styles.texts}>
            {title ? <Text style={[styles.title, textStyle]}>{title}</Text> : null}
            {text ? <Text style={[styles.text, labelStyle]}>{text}</Text> : null}
          </View>
          {withArrow && <Icon name={ICON_NAMES.ARROW_RIGHT_SECONDARY} size={20} color="secondary" />}
          {loading && <BusyVeil text={loadingText} />}
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow, text } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    lip: { ...round, backgroundColor: shadow.default },
    selectedLip: { backgroundColor: shadow.selected },
    disabled: { opacity: 0.5 },
    card: {
      ...round,
      flexGrow: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(16),
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: background,
      overflow: 'hidden',
    },
    selectedCard: { borderColor: border.accent },
    picture: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    texts: { flex: 1 },
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    text: { ...font({ size: 14, height: 21, weight: '400' }), color: text.secondary },
  });
};
