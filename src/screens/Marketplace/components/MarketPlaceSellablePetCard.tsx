/*
 * Shows a player's pet in two forms: a card in a grid that can be picked, and a wider row that
 * just informs. Both put the picture beside or above the same block of facts, which draws name,
 * level, health and age. The picked state comes from the parent, which gets the whole pet back on
 * a press.
 */
import { StyleSheet, View } from 'react-native';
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

/**
 * The role is that of a radio button, but nothing here unselects the other cards; the parent must
 * mark a single pet as selected.
 */
type Props = { pet: PetSummary; onPress: (pet: PetSummary) => void; isSelected: boolean };

/** One of the pets that may be offered. */
export function MarketPlaceSellablePetCard({ pet, onPress, isSelected }: Props) {
  const styles = useThemedStyles(createStyles);
  const choose = useChoicePress(() => onPress(pet));
  // The name alone is the spoken label. The selected style comes after the card's own, so its
  // border colour and shadow win; it changes no sizes, so picking a card doesn't shift the grid.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={pet.name}
      onPress={choose}
      style={[styles.card, isSelected && styles.selected]}
    >
      <View>
        <ImageExtended uri={pet.imageUrl} borderRadius={6} />
        <RankCorner slug={pet.rank} />
      </View>
      <Facts pet={pet} />
    </Touchable>
  );
}

/** The pet whose price is asked for. */
export function MarketPlaceSellablePetInfoCard({ pet }: { pet: PetSummary }) {
  const styles = useThemedStyles(createStyles);
  // The picture keeps a width of 64 and the facts take what is left, which lets a long name be cut
  // to one line.
  return (
    <View style={styles.row}>
      <ImageExtended uri={pet.imageUrl} borderRadius={6} containerStyles={styles.picture} />
      <View style={styles.facts}>
        <Facts pet={pet} withRank />
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so its three parts are direct children of the caller's container and take
 * their spacing from its gap: 6 in the card, 4 in the row, before scaling. `withRank` is for the
 * row, whose picture has no rank corner; it adds the rank icon and a dot between health and age.
 */
function Facts({ pet, withRank = false }: { pet: PetSummary; withRank?: boolean }) {
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <View style={styles.title}>
        {withRank && <RankIcon slug={pet.rank} size={24} />}
        <TypoText type="SUBHEAD_BIG_BOLD" numberOfLines={1} flex>
          {pet.name}
        </TypoText>
      </View>
      <LevelIndicator level={pet.level} fillAmount={pet.levelProgressPercentage} />
      <View style={styles.badges}>
        <HealthIndicator badge showMaxHealth={false} healthPercentage={pet.healthPercentage} />
        {withRank && <View style={styles.dot} />}
        <AgeIndicator ageDays={pet.ageDays} maxAgeDays={pet.maxAgeDays} />
      </View>
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  // The border shared by the card and the row. It is spread first, so that a style can override
  // parts of it.
  const frame = { borderWidth: 1, borderRadius: moderateScale(12), borderColor: border.primary } as const;
  return StyleSheet.create({
    card: {
      ...frame,
      width: '48%',
      gap: verticalScale(6),
      marginBottom: verticalScale(16),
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
