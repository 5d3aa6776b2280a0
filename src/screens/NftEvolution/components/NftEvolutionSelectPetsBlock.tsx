import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { PetSummaryCard } from '@/components/pets/PetSummaryCard/PetSummaryCard';
import { useHaptic } from '@/hooks/useHaptic';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { usePair } from '../usePair';

/** The places for the two pets; a press on one leads to the choice of its pet. */
export function NftEvolutionSelectPetsBlock({ disabled = false }: { disabled?: boolean }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { push } = useNavigation();
  const { triggerHeavy } = useHaptic();
  const pair = usePair();
  return (
    <View style={styles.row}>
      {(['first', 'second'] as const).map(slot => {
        const pet = pair[slot];
        const choose = () => {
          pair.setSlot(slot);
          push(ROUTES.NFT_EVOLUTION_SELECT_PET);
        };
        return (
          <View key={slot} style={styles.slot}>
            {pet ? (
              <PetSummaryCard pet={pet} onPress={disabled ? undefined : choose} />
            ) : (
              <Touchable
                onPress={() => {
                  void triggerHeavy();
                  choose();
                }}
                style={styles.empty}
              >
                <Icon name="plus" size={20} color="secondary" />
                <TypoText type="BODY_LITTLE">
                  {t(`HomeScreen.NftEvolution.NftEvolutionSelectPets.emptyCard.${slot}`)}
                </TypoText>
              </Touchable>
            )}
          </View>
        );
      })}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, controlSecondary } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: scale(12) },
    slot: { flex: 1 },
    empty: {
      flexGrow: 1,
      minHeight: verticalScale(240),
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(8),
      paddingHorizontal: scale(12),
      borderWidth: 1,
      borderStyle: 'dashed',
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: controlSecondary,
    },
  });
};
