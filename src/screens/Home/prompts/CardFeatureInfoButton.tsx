import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useCardPress } from '@/hooks/useCardPress';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = Pick<ComponentProps<typeof CardFeatureInfo>, 'title' | 'text' | 'icon' | 'warningText'> & {
  onPress: () => void;
};

/** A card that explains one thing, and leads to it. */
export function CardFeatureInfoButton({ onPress, ...info }: Props) {
  const styles = useThemedStyles(createStyles);
  const handlePress = useCardPress({ onPress, debouncedPress: true });
  return (
    <Touchable {...AT_ONCE} onPress={handlePress}>
      {({ pressed }) => (
        <Raised isPressed={pressed} lip={4} lipStyle={styles.lip} style={styles.face}>
          <CardFeatureInfo {...info} />
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, shadow } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    lip: { ...round, backgroundColor: shadow.default },
    face: { ...round, backgroundColor: background },
  });
};
