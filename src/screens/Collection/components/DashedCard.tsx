import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { usePressGuard } from '@/hooks/usePressGuard';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

export type CardSize = { width: number; height: number };

type Props = {
  size: CardSize;
  label: string;
  onPress: () => void;
  /** Drops a press that comes within so many ms after another. */
  debounceTime?: number;
  children: ReactNode;
};

/** A place in the collection that no pet takes yet. */
export function DashedCard({ size, label, onPress, debounceTime = 0, children }: Props) {
  const styles = useThemedStyles(createStyles);
  const { triggerHeavy } = useHaptic();
  const counts = usePressGuard(debounceTime);
  return (
    <Touchable
      aria-label={label}
      onPress={() => {
        if (!counts()) return;
        void triggerHeavy();
        onPress();
      }}
      style={[styles.card, size]}
    >
      {children}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, controlSecondary } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      marginBottom: 16,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: controlSecondary,
    },
  });
};
