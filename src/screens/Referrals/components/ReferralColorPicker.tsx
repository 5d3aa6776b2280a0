import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import type { ReferralCardBackground } from '../cardBackgrounds';

type Props = {
  label: string;
  backgrounds: readonly ReferralCardBackground[];
  selectedColorID: string;
  handleBgColor: (background: ReferralCardBackground) => void;
};

export function ReferralColorPicker({ label, backgrounds, selectedColorID, handleBgColor }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View role="radiogroup" aria-label={label}>
      <Carousel
        data={backgrounds}
        renderItem={(background, index) => (
          <Touchable
            role="radio"
            aria-checked={background.id === selectedColorID}
            aria-label={`${index + 1} / ${backgrounds.length}`}
            onPress={() => handleBgColor(background)}
            style={[styles.frame, background.id === selectedColorID && styles.selected]}
          >
            <View style={[styles.disc, { backgroundColor: background.color }]} />
          </Touchable>
        )}
        itemWidth={51}
        height={45}
        snapEnabled={false}
        inset={scale(16)}
      />
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, inputActiveBorder, shadow } = themePalettes[theme];
  return StyleSheet.create({
    frame: { alignSelf: 'center', padding: 3, borderWidth: 1, borderRadius: 20, borderColor: border.primary },
    selected: { borderColor: inputActiveBorder, boxShadow: `0 3px 0 ${shadow.selected}` },
    disc: { width: 32, height: 32, borderRadius: 16 },
  });
};
