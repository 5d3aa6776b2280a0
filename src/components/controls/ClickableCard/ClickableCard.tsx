import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Icon, ICON_NAMES, type IconName } from '@/components/controls/Icon/Icon';
import { PressableCard, type PressableCardProps } from '@/components/controls/PressableCard/PressableCard';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = PressableCardProps & {
  title?: string;
  text?: string;
  icon?: ReactNode;
  /** In place of `icon`. */
  iconName?: IconName;
  /** Beside the icon. */
  iconNameText?: string;
  withArrow?: boolean;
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
  withArrow = false,
  textStyle,
  labelStyle,
  containerStyle,
  ...card
}: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableCard {...card} containerStyle={[card.disabled && styles.disabled, containerStyle]} style={styles.card}>
      <View style={styles.picture}>
        {iconName ? <Icon name={iconName} /> : icon}
        {iconNameText ? <Text style={styles.title}>{iconNameText}</Text> : null}
      </View>
      <View style={styles.texts}>
        {title ? <Text style={[styles.title, textStyle]}>{title}</Text> : null}
        {text ? <Text style={[styles.text, labelStyle]}>{text}</Text> : null}
      </View>
      {withArrow && <Icon name={ICON_NAMES.ARROW_RIGHT_SECONDARY} size={20} color="secondary" />}
    </PressableCard>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    disabled: { opacity: 0.5 },
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      paddingHorizontal: scale(16),
      paddingVertical: verticalScale(16),
    },
    picture: { flexDirection: 'row', alignItems: 'center', gap: scale(8) },
    texts: { flex: 1 },
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    text: { ...font({ size: 14, height: 21, weight: '400' }), color: text.secondary },
  });
};
