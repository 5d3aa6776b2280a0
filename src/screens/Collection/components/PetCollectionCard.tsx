import { memo, useState } from 'react';
import { type LayoutRectangle, Pressable, StyleSheet, Text, View } from 'react-native';
import type { Pet } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Icon } from '@/components/controls/Icon/Icon';
import { AgeIndicator } from '@/components/pets/AgeIndicator/AgeIndicator';
import { HealthIndicator } from '@/components/pets/HealthIndicator/HealthIndicator';
import { LevelIndicator } from '@/components/pets/LevelIndicator/LevelIndicator';
import { careButtons, neededCare } from '@/components/pets/PetCare/care';
import { useCareSheet } from '@/components/pets/PetCare/useCareSheet';
import { RankCorner } from '@/components/pets/RankIcon/RankCorner';
import { useHasPassed } from '@/hooks/useCountdown';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesOverlayBlock } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  pet: Pet;
  onPressPet: (pet: Pet) => void;
  onLayout?: (layout: LayoutRectangle) => void;
};

/** One pet of the collection, with its most urgent care over the picture. */
export const PetCollectionCard = memo(function PetCollectionCard({ pet, onPressPet, onLayout }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { isSmallLayout } = useDimensions();
  const [isPressed, setIsPressed] = useState(false);
  const [urgent] = neededCare({
    ageRevive: pet.ageDead,
    revive: pet.dead,
    healUp: pet.healUpAvailable,
    rankUp: pet.rankUpAvailable,
    levelUp: pet.levelUpAvailable,
  });
  const { openCare, careSheet } = useCareSheet(pet, urgent ? [urgent] : [], {
    navigateBackOnUpgrade: ROUTES.COLLECTION,
  });
  const isOnCooldown = !useHasPassed(pet.cooldownExpiresAt);

  return (
    <View
      onLayout={onLayout && (({ nativeEvent }) => onLayout(nativeEvent.layout))}
      style={[styles.card, isPressed && styles.pressed]}
    >
      <Pressable
        role="button"
        aria-label={pet.name}
        onPress={() => onPressPet(pet)}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={styles.press}
      />
      <View style={styles.picture}>
        <CacheImage source={pet.image.thumbnailUrl} resizeMode="contain" style={styles.thumbnail} />
        {(urgent || isOnCooldown) && <View style={styles.veil} />}
        <RankCorner slug={pet.rank} />
        {isOnCooldown && (
          <View style={styles.cooldown}>
            <Icon name="cooldown" size={20} />
          </View>
        )}
        {urgent && (
          <View style={styles.care}>
            <Button
              size="md"
              type={careButtons[urgent].type}
              title={t(careButtons[urgent].title)}
              iconName={careButtons[urgent].icon}
              iconColor="onDark"
              onPress={() => openCare(urgent)}
              style={styles.careFace}
              customIconStyles={styles.careIcon}
              textStyles={isSmallLayout && styles.smallCare}
            />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {pet.name}
        </Text>
        <LevelIndicator level={pet.level} fillAmount={pet.levelProgressPercentage} />
        <View style={styles.badges}>
          <HealthIndicator badge showMaxHealth={false} healthPercentage={pet.health} />
          <AgeIndicator ageDays={pet.ageDays} maxAgeDays={pet.maxAgeDays} />
        </View>
      </View>
      {careSheet}
    </View>
  );
});

const createStyles = (theme: ThemeName) => {
  const { backgroundWarning, border, text } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      width: '48.5%',
      marginBottom: 16,
      padding: 6,
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
    },
    pressed: { opacity: 0.7 },
    press: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(12) - 1 },
    // The card itself takes the press, which nothing on it but the button may catch.
    picture: { aspectRatio: 1, pointerEvents: 'box-none' },
    thumbnail: { ...StyleSheet.absoluteFill, borderRadius: 6, pointerEvents: 'none' },
    veil: { ...stylesOverlayBlock(theme), pointerEvents: 'none' },
    cooldown: {
      position: 'absolute',
      top: 6,
      right: 6,
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: backgroundWarning,
      pointerEvents: 'none',
    },
    care: {
      ...StyleSheet.absoluteFill,
      justifyContent: 'center',
      paddingHorizontal: 6,
      pointerEvents: 'box-none',
    },
    careFace: { paddingHorizontal: 4 },
    careIcon: { marginRight: 4 },
    smallCare: { fontSize: 12 },
    texts: { gap: verticalScale(4), paddingTop: verticalScale(8), paddingHorizontal: scale(2), pointerEvents: 'none' },
    name: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    badges: { flexDirection: 'row', flexWrap: 'wrap', columnGap: scale(6) },
  });
};
