import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { InfoIcon } from '@/components/controls/InfoIcon/InfoIcon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { SECTION } from '@/utils/headings';

export type DetailsBlockProps = {
  title: string;
  description?: string;
  /** Invites to an action. */
  highlighted?: boolean;
  /** The pet is dead and can be revived. */
  isDead?: boolean;
  /** On the right. */
  icon?: ReactNode;
  /** What a screen reader says of the icon that can be pressed. */
  iconLabel?: string;
  onIconPress?: () => void;
  /** Adds a question mark after the title. */
  onInfoIconPress?: () => void;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One card about a pet. */
export function DetailsBlock({
  title,
  description,
  highlighted = false,
  isDead = false,
  icon,
  iconLabel,
  onIconPress,
  onInfoIconPress,
  children,
  containerStyle,
}: DetailsBlockProps) {
  const styles = useThemedStyles(createStyles);
  const isColored = highlighted || isDead;
  return (
    <View style={[styles.card, highlighted && styles.highlighted, isDead && styles.danger, containerStyle]}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <View style={styles.heading}>
            <Text role="heading" {...SECTION} style={[styles.title, isColored && styles.onColor]}>
              {title}
            </Text>
            {onInfoIconPress && (
              <InfoIcon
                about={title}
                onPress={onInfoIconPress}
                iconColor={isColored ? styles.onColor.color : undefined}
              />
            )}
          </View>
          {Boolean(description) && <Text style={[styles.text, isColored && styles.onColor]}>{description}</Text>}
        </View>
        {Boolean(icon) && (
          <Touchable
            role={onIconPress && 'button'}
            aria-label={onIconPress && iconLabel}
            accessible={Boolean(onIconPress)}
            disabled={!onIconPress}
            onPress={onIconPress}
          >
            {icon}
          </Touchable>
        )}
      </View>
      {children}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { surface, text } = themePalettes[theme];
  return StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(12), marginBottom: verticalScale(16) },
    highlighted: { borderColor: surface.highlighted, backgroundColor: surface.highlighted },
    danger: { borderColor: surface.danger, backgroundColor: surface.danger },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    texts: { flex: 1, gap: verticalScale(4) },
    heading: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    title: { ...font({ size: 16, height: 24, weight: '700' }), flexShrink: 1, color: text.primary },
    text: { ...font({ size: 13, height: 20 }), color: text.secondary },
    onColor: { color: text.onLight },
  });
};
