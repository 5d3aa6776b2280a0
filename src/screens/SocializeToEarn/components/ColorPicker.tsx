import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useChoicePress } from '@/hooks/useChoicePress';
import { useTexts } from '@/i18n/useTexts';
import type { SocialToEarnCardTemplate } from '@/providers/PlayProvider/cardTemplates';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { useTemplateColors } from '../useTemplateColors';

/** From so many colours on they stand in a strip. */
const MANY = 5;
const SWATCH = 51;

/** Lets the player choose the colours in which the pet is shared. */
export function ColorPicker() {
  const { t } = useTexts();
  const { templatesColors, templateColor, changeTemplateColor } = useTemplateColors();
  /** The chosen colour is in sight, with some before it. */
  const [startIndex] = useState(() => Math.max(templatesColors.indexOf(templateColor) - 3, 0));
  const swatch = (template: SocialToEarnCardTemplate) => (
    <Swatch
      key={template.id}
      label={`${t('nftSelectGeneration.form.color.label')} ${templatesColors.indexOf(template) + 1}`}
      color={template.colorPicker}
      isSelected={template.id === templateColor.id}
      onPress={() => changeTemplateColor(template)}
    />
  );
  return (
    <View role="radiogroup">
      {templatesColors.length < MANY ? (
        <View style={styles.row}>{templatesColors.map(swatch)}</View>
      ) : (
        <Carousel
          data={templatesColors}
          renderItem={swatch}
          itemWidth={SWATCH}
          startIndex={startIndex}
          snapEnabled={false}
        />
      )}
    </View>
  );
}

type SwatchProps = { label: string; color: string; isSelected: boolean; onPress: () => void };

function Swatch({ label, color, isSelected, onPress }: SwatchProps) {
  const themed = useThemedStyles(createStyles);
  const choose = useChoicePress(onPress);
  return (
    <Touchable role="radio" aria-label={label} aria-checked={isSelected} onPress={choose} style={styles.place}>
      <View style={[styles.ring, isSelected && themed.selected]}>
        <View style={[styles.colour, { backgroundColor: color }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  place: { width: SWATCH, alignItems: 'center', paddingVertical: 2 },
  ring: { padding: 3, borderWidth: 2, borderRadius: 100, borderColor: 'transparent' },
  colour: { width: scale(32), height: scale(32), borderRadius: 100 },
});

const createStyles = (theme: ThemeName) => {
  const { inputActiveBorder, shadow } = themePalettes[theme];
  return StyleSheet.create({ selected: { borderColor: inputActiveBorder, backgroundColor: shadow.selected } });
};
