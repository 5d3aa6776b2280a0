import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The side of the picture in front of a row. */
export const MENU_ICON_SIZE = 28;

type Props = {
  leftIcon?: ReactNode;
  title: string;
  description?: string;
  rightComponent?: ReactNode;
  /** Without it, only what stands on the right can be pressed. */
  onPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  haptic?: 'light' | 'medium';
};

/** One row of a menu. */
export function MenuItem({
  leftIcon,
  title,
  description,
  rightComponent,
  onPress,
  titleStyle,
  textStyle,
  disabled = false,
  haptic = 'light',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { triggerLight, triggerMedium } = useHaptic();
  const look = [styles.row, disabled && styles.disabled];
  const content = (
    <>
      {leftIcon}
      <View style={styles.texts}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        {Boolean(description) && <Text style={[styles.description, textStyle]}>{description}</Text>}
      </View>
      {rightComponent && <View style={styles.end}>{rightComponent}</View>}
    </>
  );
  if (!onPress) return <View style={look}>{content}</View>;
  return (
    <Touchable
      disabled={disabled}
      onPress={async () => {
        await (haptic === 'light' ? triggerLight() : triggerMedium());
        onPress();
      }}
      style={look}
    >
      {content}
    </Touchable>
  );
}

/** The sign at a row's end: it leads on, or out of the app. */
export function RightComponent({ type }: { type: 'arrowRight' | 'explore' }) {
  return type === 'arrowRight' ? (
    <Icon name="arrowRightSecondary" color="secondary" />
  ) : (
    <Icon name="explore" color="secondary" size={16} />
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      flexWrap: 'wrap', // on the smallest phones, a switch stands below its texts
      columnGap: scale(14),
      rowGap: verticalScale(8),
      paddingVertical: verticalScale(12),
      paddingHorizontal: scale(20),
    },
    disabled: { opacity: 0.4 },
    texts: { flex: 1, minWidth: scale(90) },
    end: { marginLeft: 'auto' },
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    description: { ...font({ size: 13, height: 18 }), color: text.secondary },
  });
};
