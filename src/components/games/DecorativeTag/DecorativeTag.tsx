import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';

type Props = {
  icon: ReactNode;
  /** Without it, nothing is drawn. */
  title?: string;
  /** Stands out: white. */
  filled?: boolean;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A small figure on the coloured card of a round. */
export function DecorativeTag({ icon, title, filled = false, onPress, containerStyle }: Props) {
  const { disabled, onClick } = usePreventDoubleClick(onPress);
  if (!title) return null;
  return (
    <Touchable
      role={onPress && 'button'}
      accessible={onPress !== undefined}
      disabled={disabled || !onPress}
      onPress={onClick}
      style={[styles.tag, filled && styles.filled, containerStyle]}
    >
      {icon}
      <TypoText type="SUBHEAD_LITTLE_BOLD" colorType={filled ? 'ACCENT' : 'ON_DARK'} oneTheme>
        {title}
      </TypoText>
    </Touchable>
  );
}

const { alwaysOneColor, surfaceDecorativeDarkMinimal } = themePalettes.light;

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: scale(4),
    paddingVertical: 4,
    paddingLeft: scale(6),
    paddingRight: scale(8),
    borderRadius: 100,
    backgroundColor: surfaceDecorativeDarkMinimal,
  },
  filled: { backgroundColor: alwaysOneColor.background },
});
