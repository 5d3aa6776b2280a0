import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { BusyVeil } from '@/components/controls/ClickableCard/BusyVeil';
import { Icon, type IconName } from '@/components/controls/Icon/Icon';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { type CardPress, useCardPress } from '@/hooks/useCardPress';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesOverlayBlock } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = CardPress & {
  title?: string;
  iconName?: IconName;
  /** Used when there is no `iconName`. */
  icon?: ReactNode;
  /** A number in the upper corner, unless it is 0. */
  labelCount?: number;
  disabled?: boolean;
  loading?: boolean;
  loadingText?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of a few actions that stand side by side. */
export function ButtonCard({
  title,
  iconName,
  icon,
  labelCount = 0,
  disabled = false,
  loading = false,
  loadingText,
  containerStyle,
  ...press
}: Props) {
  const styles = useThemedStyles(createStyles);
  const handlePress = useCardPress(press);
  return (
    <Touchable
      {...AT_ONCE}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={handlePress}
      style={[styles.place, containerStyle]}
    >
      {({ pressed }) => (
        <Raised isPressed={pressed} lip={4} lipStyle={styles.lip} style={styles.face}>
          <View style={styles.card}>
            <View style={styles.circle}>{iconName ? <Icon name={iconName} size={16} color="onDark" /> : icon}</View>
            <Text style={styles.title}>{title}</Text>
            {disabled && <View style={styles.veil} />}
            {loading && <BusyVeil text={loadingText} />}
          </View>
          {labelCount !== 0 && (
            <View style={styles.badge}>
              <Text style={styles.count}>{labelCount}</Text>
            </View>
          )}
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, buttonBackground, notificationBackground, shadow, text } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    place: { flex: 1 },
    lip: { ...round, backgroundColor: shadow.default },
    face: { flexGrow: 1 },
    card: {
      ...round,
      flexGrow: 1,
      alignItems: 'center',
      gap: verticalScale(8),
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(12),
      borderWidth: 1,
      borderColor: border.primary,
      backgroundColor: background,
      overflow: 'hidden',
    },
    circle: { padding: 12, borderRadius: 100, backgroundColor: buttonBackground },
    title: { ...font({ size: 12, height: 16, weight: '600' }), textAlign: 'center', color: text.primary },
    veil: stylesOverlayBlock(theme, 0.7),
    badge: {
      position: 'absolute',
      top: -8,
      right: -6,
      minWidth: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: notificationBackground,
    },
    count: { ...font({ size: 13, height: 18, weight: '700' }), color: text.white },
  });
};
