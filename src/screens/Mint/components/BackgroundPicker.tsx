import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PetBackground, Rank } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { useTexts } from '@/i18n/useTexts';
import type { ThemeName } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesOverlayBlock } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  backgrounds: PetBackground[];
  selected: PetBackground | undefined;
  onSelect: (background: PetBackground) => void;
  /** Some backgrounds are locked for it. */
  currentRank: Rank;
  onUnlock: (background: PetBackground) => void;
};

/** A strip of the backgrounds that the server offers. */
export function BackgroundPicker({ backgrounds, selected, onSelect, currentRank, onUnlock }: Props) {
  const { t, locale } = useTexts();
  const themed = useThemedStyles(createStyles);
  const [startIndex] = useState(() =>
    Math.max(
      0,
      backgrounds.findIndex(({ id }) => id === selected?.id),
    ),
  );
  return (
    <View role="radiogroup" aria-label={t('mintEditPhoto.text')}>
      <Carousel
        data={backgrounds}
        startIndex={startIndex}
        snapEnabled={false}
        itemWidth={scale(100)}
        renderItem={background => {
          const isLocked = !background.ranks.includes(currentRank.slug);
          return (
            <View style={styles.item}>
              <SelectableCard
                aria-label={(locale === 'ru' && background.ru) || background.en || background.id}
                isSelected={background.id === selected?.id}
                disabled={isLocked}
                onPress={() => onSelect(background)}
                style={styles.frame}
              >
                <CacheImage source={background.icon} style={styles.picture} />
              </SelectableCard>
              {isLocked && (
                <View style={themed.veil}>
                  <Button
                    type="outline"
                    size="md"
                    iconName="lock"
                    aria-label={t('modal.upgradeRank.upgradeToRank')}
                    onPress={() => onUnlock(background)}
                  />
                </View>
              )}
            </View>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { alignSelf: 'flex-start', marginBottom: verticalScale(4) },
  frame: { flexGrow: 0, padding: scale(10) }, // on phones it would grow as high as the whole page
  picture: { width: 64, height: 64, borderRadius: 8 },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    veil: {
      ...stylesOverlayBlock(theme),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(12),
    },
  });
