import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';
import type { Pet } from '@/api/types';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  pet: Pick<Pet, 'name' | 'image' | 'rank' | 'level' | 'levelProgressPercentage'>;
  containerStyle?: StyleProp<AnimatedStyle<ViewStyle>>;
};

/** One of two pets that have found each other. */
export function MatchCard({ pet, containerStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Animated.View style={[styles.lip, containerStyle]}>
      <View style={styles.card}>
        <CacheImage source={pet.image.thumbnailUrl} alt={pet.name} resizeMode="contain" style={styles.picture} />
        <View style={styles.rank}>
          <RankIcon slug={pet.rank} size={24} />
        </View>
        <LevelIndicator level={pet.level} fillAmount={pet.levelProgressPercentage} />
      </View>
    </Animated.View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  const edge = { borderWidth: 1, borderColor: border.primary, backgroundColor: background };
  return StyleSheet.create({
    lip: { width: 150, marginBottom: 16, paddingBottom: 4, borderRadius: 12, backgroundColor: shadow.default },
    card: { ...edge, gap: 8, padding: 8, borderRadius: 12 },
    picture: { height: 120, borderRadius: 6 },
    rank: { ...edge, position: 'absolute', top: 14, left: 14, borderRadius: 100 },
  });
};
