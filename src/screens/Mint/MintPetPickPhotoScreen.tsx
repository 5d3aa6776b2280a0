import { ScrollView, StyleSheet } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { MintContainer } from './components/MintContainer';
import { MintHeaderText } from './components/MintHeaderText';
import { MintPhotoTips } from './components/MintPhotoTips';
import { MintPickPhotoButtons } from './components/MintPickPhotoButtons';
import { useMintPetPickPhoto } from './useMintPetPickPhoto';

/** Takes the photo of an animal, of which the server makes the pet's picture. */
export function MintPetPickPhotoScreen() {
  const { t } = useTexts();
  const { openCamera, openGallery, openAgain, renderCameraPermissions, renderCropper, loader, notAnimal } =
    useMintPetPickPhoto();
  return (
    <MintContainer icon="leftArrow" flow="MINT_PET" stage="STEP_TWO">
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <MintHeaderText title={t('mintPickPhoto.title')} text={t('mintPickPhoto.text')} containerStyle={styles.head} />
        <MintPickPhotoButtons onCamera={openCamera} onGallery={openGallery} />
        <Divider />
        <MintPhotoTips />
      </ScrollView>
      <ModalLoader
        isVisible={loader.isVisible}
        setIsVisible={loader.setIsVisible}
        text={t('mintPickPhoto.analyzingPhoto')}
      />
      <CustomModal
        isVisible={notAnimal.isVisible}
        icon={<ImageZolvard type="redX" />}
        titleText={t('mintPickPhoto.errors.notAnimal.title')}
        infoText={t('mintPickPhoto.errors.notAnimal.text')}
        firstButtonText={t('mintPickPhoto.errors.notAnimal.try')}
        onFirstButtonClick={() => openAgain().then(notAnimal.close)}
        secondButtonText={t('mintPickPhoto.errors.notAnimal.cancel')}
        onSecondButtonClick={notAnimal.close}
      />
      {renderCameraPermissions(openAgain)}
      {renderCropper()}
    </MintContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
  head: { marginHorizontal: 0, marginBottom: 0 },
});
