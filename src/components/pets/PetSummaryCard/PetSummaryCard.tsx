/*
 * Draws a pet's summary in two shapes, a card and a row, which share their frame, their facts and
 * the way they are pressed. The exported components pick the styles and place the picture, then
 * hand both to Choice, which makes the whole a pressable or a plain view. Facts fills in the name
 * and the indicators. The rank lies over the picture in a card and stands before the name in a
 * row. No state is kept here: the caller passes isSelected and learns of a press through onPress.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PetSummary } from '@/api/types';
import { ImageExtended } from '@/components/controls/ImageExtended/ImageExtended';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { AgeIndicator } from '@/components/pets/AgeIndicator/AgeIndicator';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { RankCorner } from '@/components/pets/RankIcon/RankCorner';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useChoicePress } from '@/hooks/useChoicePress';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  pet: PetSummary;
  /** Without it, the card only shows the pet. */
  onPress?: (pet: PetSummary) => void;
  /** For a pet that is chosen among others. */
  isSelected?: boolean;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
};

/** A pet as large as half a screen is wide. */
export function PetSummaryCard({ pet, onPress, isSelected, isOneColor }: Props) {
  // The flag goes to the styles here and also to RankCorner and Facts, since they pick their own
  // colours.
  const styles = useThemedStyles(createStyles, isOneColor);
  return (
    <Choice pet={pet} onPress={onPress} isSelected={isSelected} style={[styles.card, isSelected && styles.selected]}>
      <View>
        <ImageExtended uri={pet.imageUrl} borderRadius={6} />
        <RankCorner slug={pet.rank} isOneColor={isOneColor} />
      </View>
      <Facts pet={pet} isOneColor={isOneColor} />
    </Choice>
  );
}

/** The same in a row. */
export function PetSummaryRow({ pet, onPress, isSelected }: Omit<Props, 'isOneColor'>) {
  const styles = useThemedStyles(createStyles);
  return (
    <Choice pet={pet} onPress={onPress} isSelected={isSelected} style={[styles.row, isSelected && styles.selected]}>
      <ImageExtended uri={pet.imageUrl} borderRadius={6} containerStyles={styles.picture} />
      <View style={styles.facts}>
        <Facts pet={pet} withRank />
      </View>
    </Choice>
  );
}

type ChoiceProps = Omit<Props, 'isOneColor'> & { style: StyleProp<ViewStyle>; children: ReactNode };

/**
 * The props that aren't named here, style and children, go on to whichever view is drawn, so both
 * look the same.
 */
function Choice({ pet, onPress, isSelected, ...view }: ChoiceProps) {
  // Stays above the early return: React needs the same hooks in each render, even if onPress comes
  // or goes.
  const press = useChoicePress(() => onPress?.(pet));
  if (!onPress) return <View {...view} />;
  // A card with isSelected false is still a radio, just not checked. Only undefined makes it a
  // button, and aria-checked is then undefined too.
  const isRadio = isSelected !== undefined;
  return (
    <Touchable
      {...view}
      role={isRadio ? 'radio' : 'button'}
      aria-checked={isSelected}
      aria-label={pet.name}
      onPress={press}
    />
  );
}

type FactsProps = Pick<Props, 'pet' | 'isOneColor'> & { withRank?: boolean };

function Facts({ pet, withRank = false, isOneColor }: FactsProps) {
  // Called without isOneColor: of the styles used here only the dot has a theme colour, and it is
  // drawn in rows alone, which don't take that prop.
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <View style={styles.title}>
        {withRank && <RankIcon slug={pet.rank} size={24} />}
        <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} flex oneTheme={isOneColor}>
          {pet.name}
        </TypoText>
      </View>
      <LevelIndicator isOneColor={isOneColor} level={pet.level} fillAmount={pet.levelProgressPercentage} />
      <View style={styles.badges}>
        <HealthIndicator badge isOneColor={isOneColor} showMaxHealth={false} healthPercentage={pet.healthPercentage} />
        {withRank && <View style={styles.dot} />}
        <AgeIndicator isOneColor={isOneColor} ageDays={pet.ageDays} maxAgeDays={pet.maxAgeDays} />
      </View>
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  // Shared by card and row, but not by selected, which only replaces the border's colour and the
  // shadow and so must come last in the style array. A row has no shadow until it is selected.
  const frame = { borderWidth: 1, borderRadius: moderateScale(12), borderColor: border.primary } as const;
  return StyleSheet.create({
    card: {
      ...frame,
      gap: verticalScale(6),
      padding: scale(8),
      backgroundColor: background,
      boxShadow: `0 4px 0 ${shadow.default}`,
    },
    selected: { borderColor: border.accent, boxShadow: `0 4px 0 ${shadow.selected}` },
    row: { ...frame, flexDirection: 'row', alignItems: 'center', gap: scale(12), padding: scale(12) },
    picture: { width: 64 },
    facts: { flex: 1, gap: verticalScale(4) },
    title: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
    badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(6) },
    dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: border.primary },
  });
};
