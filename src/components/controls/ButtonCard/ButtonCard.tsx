import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconName } from '@/components/controls/Icon/Icon';
import { PressableCard, type PressableCardProps } from '@/components/controls/PressableCard/PressableCard';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesOverlayBlock } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = Omit<PressableCardProps, 'isSelected'> & {
  title?: string;
  iconName?: IconName;
  /** Used when there is no `iconName`. */
  icon?: ReactNode;
  /** A number in the upper corner, unless it is 0. */
  labelCount?: number;
};

/** One of a few actions that stand side by side. */
export function ButtonCard({ title, iconName, icon, labelCount = 0, containerStyle, ...card }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PressableCard {...card} containerStyle={[styles.place, containerStyle]} style={styles.card}>
      <View style={styles.circle}>{iconName ? <Icon name={iconName} size={16} color="onDark" /> : icon}</View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
        {title}
      </Text>
      {card.disabled && <View style={styles.veil} />}
      {labelCount !== 0 && (
        <View style={styles.badge}>
          <Text style={styles.count}>{labelCount}</Text>
        </View>
      )}
    </PressableCard>
  );
}

const createStyles = (theme: ThemeName) => {
  const { buttonBackground, notificationBackground, text } = themePalettes[theme];
  return StyleSheet.create({
    place: { flex: 1 },
    card: {
      alignItems: 'center',
      gap: verticalScale(8),
      paddingHorizontal: scale(4),
      paddingVertical: verticalScale(12),
    },
    circle: { padding: 12, borderRadius: 100, backgroundColor: buttonBackground },
    title: { ...font({ size: 12, height: 16, weight: '600' }), textAlign: 'center', color: text.primary },
    veil: { ...stylesOverlayBlock(theme, 0.7), top: 0, left: 0, borderRadius: moderateScale(11) },
    badge: {
      position: 'absolute',
      zIndex: 1, // also while the card is busy
      top: -9,
      right: -7,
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
