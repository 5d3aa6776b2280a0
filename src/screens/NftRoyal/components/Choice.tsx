import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { SECTION } from '@/utils/headings';

const GAP = 12;

type Props<Value> = {
  /** What is chosen. */
  name: string;
  text?: string;
  data: readonly Value[];
  selected: Value | undefined;
  onSelect: (value: Value) => void;
  cardWidth: number;
  /** In a row, as far as the card is wide enough. */
  isRow?: boolean;
  renderCard: (value: Value) => ReactNode;
};

/** One setting of a game: its values are cards side by side. */
export function Choice<Value extends string | number>({
  name,
  text,
  data,
  selected,
  onSelect,
  cardWidth,
  isRow = false,
  renderCard,
}: Props<Value>) {
  const { t } = useTexts();
  if (!data.length) return null;
  const title = t('general.MERGED.selectText', { text: name });
  return (
    <View role="radiogroup" aria-label={title}>
      <View style={styles.heading}>
        <TypoText role="heading" {...SECTION} type="HEADING_H6" numberOfLines={1}>
          {title}
        </TypoText>
        {text && <TypoText type="BODY_SMALL">{text}</TypoText>}
      </View>
      <Carousel
        data={data}
        snapEnabled={false}
        inset={scale(20) - GAP / 2}
        itemWidth={cardWidth + GAP}
        carouselStyle={styles.strip}
        itemStyle={styles.item}
        renderItem={value => (
          <SelectableCard
            isStretched
            isSelected={value === selected}
            onPress={() => onSelect(value)}
            style={[styles.card, isRow && styles.row]}
          >
            {renderCard(value)}
          </SelectableCard>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { gap: 6, marginBottom: verticalScale(12), paddingHorizontal: scale(20) },
  strip: { alignSelf: 'stretch' },
  item: { paddingHorizontal: GAP / 2, paddingBottom: verticalScale(4) },
  card: { alignItems: 'center', gap: 2, paddingHorizontal: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
});
