/*
 * Shows everything about one pet in a column of blocks under its picture, with sharing and saving
 * of that picture. The pet arrives through the route but is replaced by its current state from the
 * play provider when there is one, and all blocks read that one object. An optional navigateBack
 * changes where the back button leads and switches off the swipe. Sharing opens a modal whose
 * visibility is held here.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ModalShareOrSave } from '@/components/dialogs/ModalShareOrSave/ModalShareOrSave';
import { useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { ImageHeaderScreen } from '@/components/frame/ImageHeaderScreen/ImageHeaderScreen';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { AnimalTypeDetails } from '@/components/pets/PetDetails/AnimalTypeDetails';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { verticalScale } from '@/theme/scaling';
import { AgeDetailsBlock } from './components/AgeDetailsBlock';
import { BlockchainInfoBlock } from './components/BlockchainInfoBlock';
import { EarningsDetailsBlock } from './components/EarningsDetailsBlock';
import { HealthDetailsBlock } from './components/HealthDetailsBlock';
import { LevelDetailsBlock } from './components/LevelDetailsBlock';
import { MatchingDetailsBlock } from './components/MatchingDetailsBlock';
import { RankDetailsBlock } from './components/RankDetailsBlock';

/** One of the player's pets. */
export function CollectionDetailedPet({ route }: ScreenProps<typeof ROUTES.COLLECTION_DETAILED_PET>) {
  // The opened pet is a snapshot from the moment of navigation. It serves for its id, and as a
  // fallback while the list isn't there or doesn't hold this pet.
  const { pet: opened, navigateBack } = route.params;
  const { pets } = usePlay();
  // Who comes back from a payment isn't asked to pay again.
  const pet = pets?.find(({ id }) => id === opened.id) ?? opened;
  // One address serves the header, saving and sharing, so what is shared is what is seen.
  const picture = pet.image.url ?? '';
  const { t } = useTexts();
  const { goBack, navigate, setOptions } = useNavigation();
  const { handleShareLink, handleSaveLink, renderCameraRollPermissions } = useSharePhoto();
  const sharing = useVisibleHook();

  // A swipe back would go to the previous screen in the stack, past the route named by
  // navigateBack, so the gesture is allowed only without one. As an effect event it sees the
  // current setOptions without making it a dependency, and it may be called only from an effect.
  const allowSwipe = useEffectEvent(() => setOptions({ gestureEnabled: !navigateBack }));
  // Runs on mount and again when navigateBack changes; other renders leave the gesture alone.
  useEffect(() => allowSwipe(), [navigateBack]);

  // With navigateBack the button goes to that route, otherwise one step back. The picture turns
  // grey if either dead or ageDead is set.
  return (
    <View style={styles.screen}>
      <NavigationBar
        backIcon="leftArrow"
        onBack={() => (navigateBack ? navigate(navigateBack) : goBack())}
        settingsIcon="share"
        onPressSettings={sharing.open}
        filled={false}
        containerStyle={styles.bar}
      />
      <ImageHeaderScreen image={picture} isGrey={pet.dead || pet.ageDead}>
        <BlockHeader title={pet.name} text={t('detailedPet.headerSubtitle')} containerStyle={styles.header} />
        <HealthDetailsBlock pet={pet} />
        <LevelDetailsBlock pet={pet} />
        <RankDetailsBlock pet={pet} />
        <AgeDetailsBlock pet={pet} />
        <EarningsDetailsBlock pet={pet} />
        <AnimalTypeDetails detectionResult={pet.image.metadata?.detectionResult} />
        <MatchingDetailsBlock pet={pet} />
        <BlockchainInfoBlock pet={pet} />
      </ImageHeaderScreen>
      <ModalShareOrSave
        isVisible={sharing.isVisible}
        setIsVisible={sharing.setIsVisible}
        handleSaveToCameraRoll={() => handleSaveLink(picture)}
        handleShare={() => handleShareLink(picture)}
        renderPermissions={renderCameraRollPermissions}
      />
    </View>
  );
}

/**
 * The bar is taken out of the layout, so the picture starts at the very top of the screen and not
 * below it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  header: { marginBottom: verticalScale(20) },
});
