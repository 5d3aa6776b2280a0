import { StyleSheet, View } from 'react-native';
import type { Pet } from '@/api/types';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { HealAllButton } from './HealAllButton';

/** Above the pets: what can be done with all of them. */
export function CollectionHeader({ pets, onMint }: { pets: Pet[]; onMint: () => void }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  return (
    <BlockHeader
      title={t('collectionsScreen.title')}
      text={t('collectionsScreen.text')}
      additionalComponent={
        <View style={styles.buttons}>
          <HealAllButton pets={pets} />
          <Button
            size="md"
            iconName="plus"
            iconColor="onDark"
            aria-label={t('collectionsScreen.mintPet')}
            onPress={onMint}
          />
        </View>
      }
      textInfoOnPress={() => push(ROUTES.HOW_TO_COLLECTIONS)}
      iconDirection="right"
      titleContainerStyle={styles.title}
      containerStyle={styles.header}
    />
  );
}

const styles = StyleSheet.create({
  header: { marginHorizontal: scale(20), marginBottom: verticalScale(16) },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', gap: scale(8) },
});
