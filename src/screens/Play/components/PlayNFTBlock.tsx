import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** A pet that plays, inside the card that the list's header opens and its footer closes. */
export function PlayNFTBlock({ item }: { item: Pet }) {
  const styles = useThemedStyles(createStyles);
  const { navigateToPetDetails } = useNavigation();
  return (
    <View style={styles.sides}>
      <PetCollectionListItem
        pet={item}
        {...careFlags(item)}
        showAge
        navigateBackOnUpgrade={ROUTES.PLAY}
        onPressPet={() => navigateToPetDetails(item)}
      />
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    sides: {
      paddingHorizontal: scale(16),
      borderLeftWidth: 1,
      borderRightWidth: 1,
      borderColor: themePalettes[theme].border.primary,
    },
  });
