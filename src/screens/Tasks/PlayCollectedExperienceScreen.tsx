import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { careFlags } from '@/components/pets/PetCare/care';
import { PetCollectionListItem } from '@/components/pets/PetCollectionListItem/PetCollectionListItem';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The pets that a task has taught something. */
export function PlayCollectedExperienceScreen({ route }: ScreenProps<typeof ROUTES.PLAY_COLLECTED_EXPERIENCE>) {
  const { pets } = route.params;
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigateToPetDetails } = useNavigation();
  const closeAnd = useCloseAnd();
  return (
    <ModalPage title={t('playCollectedExperience.screenTitle')}>
      <PageScroll contentContainerStyle={styles.content}>
        <BlockHeader title={t('playCollectedExperience.title')} text={t('playCollectedExperience.text')} />
        {pets.length > 0 && (
          <View style={styles.box}>
            {pets.map((pet, index) => (
              <PetCollectionListItem
                key={pet.id}
                pet={pet}
                fullViewLvl
                showDivider={index < pets.length - 1}
                {...careFlags(pet)}
                fromScreenModal
                onPressPet={() => void closeAnd(() => navigateToPetDetails(pet))}
              />
            ))}
          </View>
        )}
      </PageScroll>
    </ModalPage>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    content: { paddingHorizontal: scale(20) },
    box: { ...stylesContainerWithBorderDefault(theme), marginTop: verticalScale(16) },
  });
