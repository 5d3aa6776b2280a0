import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { BackgroundPicker } from './components/BackgroundPicker';
import { DraggableImage } from './components/DraggableImage';
import { MintContainer } from './components/MintContainer';
import { MintEditPhotoButtons } from './components/MintEditPhotoButtons';
import { MintHeaderText } from './components/MintHeaderText';
import { ModalLeave } from './components/ModalLeave';
import { ModalNFTRankLocked } from './components/ModalNFTRankLocked';
import { SaveEditedPhoto } from './components/SaveEditedPhoto';
import { useMintPetEditPhoto } from './useMintPetEditPhoto';

/** Puts the animal of the photo on a background. */
export function MintPetEditPhotoScreen() {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const body = useRef<ScrollView>(null);
  const { placement, photo, shownBackground, rank, offeredRank, leaving, deleting, upgrade, locked, ...edit } =
    useMintPetEditPhoto();
  return (
    <MintContainer icon="leftArrow" onBack={leaving.open} flow="MINT_PET" stage="STEP_TWO" stageFill="50%">
      <ScrollView
        ref={body}
        // A finger on the picture moves the pet: on a low screen nobody would find the backgrounds below.
        onContentSizeChange={() => body.current?.scrollToEnd()}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <MintHeaderText title={t('mintEditPhoto.title')} text={t('mintEditPhoto.text')} containerStyle={styles.head} />
        <View onLayout={({ nativeEvent }) => placement.setSquareSide(nativeEvent.layout.width)} style={styles.square}>
          {photo && shownBackground && placement.imageDefaultStyles.width > 0 && (
            <DraggableImage
              {...placement}
              petImageUri={photo.uri}
              backgroundImageUri={shownBackground.original}
              onImageLoadEnd={edit.endPetLoading}
            />
          )}
          <MintEditPhotoButtons
            onPressPlus={placement.zoomPlus}
            onPressMinus={placement.zoomMinus}
            onPressBin={deleting.open}
          />
        </View>
        {edit.backgroundsFailed && <LoadFailed isSmall onRetry={edit.reloadBackgrounds} />}
        {rank && edit.backgrounds.length > 0 && (
          <BackgroundPicker
            backgrounds={edit.backgrounds}
            selected={shownBackground}
            onSelect={edit.setBackground}
            currentRank={rank}
            onUnlock={edit.unlock}
          />
        )}
      </ScrollView>
      {photo && shownBackground && (
        <SaveEditedPhoto {...placement} photo={photo} background={shownBackground} loading={edit.isPetLoading} />
      )}

      <CustomModal
        isVisible={deleting.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t('modal.deletePhoto')}
        infoText={t('modal.deletePhotoInfo')}
        firstButtonType="critical"
        firstButtonText={t('modal.yesDelete')}
        onFirstButtonClick={edit.deletePhoto}
        secondButtonText={t('modal.noCancel')}
        onSecondButtonClick={deleting.close}
      />
      <ModalLeave isVisible={leaving.isVisible} actionFirst={leaving.close} actionSecond={edit.leave} />
      {offeredRank && (
        <>
          <CustomModal
            isVisible={upgrade.isVisible}
            icon={<RankIcon slug={offeredRank.slug} size={64} />}
            titleText={t('modal.upgradeRank.title', { slug: rankTitle(offeredRank.slug) })}
            infoText={t('modal.upgradeRank.text')}
            firstButtonText={t('modal.upgradeRank.upgradeToRank')}
            onFirstButtonClick={edit.takeRank}
            secondButtonText={t('modal.upgradeRank.cancel')}
            onSecondButtonClick={upgrade.close}
          />
          <ModalNFTRankLocked isVisible={locked.isVisible} closeAction={locked.close} rankSlug={offeredRank.slug} />
        </>
      )}
    </MintContainer>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
  head: { marginHorizontal: 0, marginBottom: 0 },
  square: { aspectRatio: 1, borderRadius: moderateScale(12), overflow: 'hidden' },
});
