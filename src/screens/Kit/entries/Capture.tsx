/*
 * Shows a card, turns it into a picture and displays the result below, for comparing the two. A
 * single ref to the card is handed to the direct capture as well as to the save and share
 * handlers, so all three work on the same view. The share sheet opens and closes through its own
 * visibility state.
 */
import { useRef, useState } from 'react';
import { Image, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { ProgressBar } from '@/components/controls/ProgressBar/ProgressBar';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalShareOrSave } from '@/components/dialogs/ModalShareOrSave/ModalShareOrSave';
import { useSharePhoto } from '@/components/dialogs/ModalShareOrSave/useSharePhoto';
import { Avatar } from '@/components/players/Avatar/Avatar';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { capturePicture } from '@/platform/sharing';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { Sample } from '../Sample';

/** A view, and below it the picture that is made of it. */
export default function Captures() {
  const { t } = useTexts();
  // Each pane renders its own copy of this component, so the ref and the picture belong to one
  // theme's card.
  const card = useRef<View>(null);
  const sheet = useVisibleHook();
  const { handleSaveViewShot, handleShareViewShot, renderCameraRollPermissions } = useSharePhoto();
  // Undefined until the first capture, which keeps the picture sample hidden; a later capture
  // replaces the picture.
  const [picture, setPicture] = useState<string>();
  // collapsable={false} matters on Android, where a view that merely lays out its children may be
  // dropped from the native tree, leaving the ref nothing to capture. The border style is asked
  // for in light, whichever theme the pane has. The result is fitted with contain, so the whole
  // picture stays visible in its 380 high box.
  return (
    <>
      <Sample name="view">
        <View ref={card} collapsable={false} style={[stylesContainerWithBorderDefault('light'), { gap: 12 }]}>
          <View style={{ flexDirection: 'row', gap: 12 }}>
            <CacheImage source="/splash/splash.svg" isCaptured style={{ width: 80, height: 80, borderRadius: 16 }} />
            <ImageZolvard type="happy" />
            <Avatar userId="4" size={48} />
          </View>
          <TypoText type="HEADING_H4">Miso</TypoText>
          <ProgressBar aria-label={t('detailedPet.health.title')} amount={40} maxAmount={100} />
        </View>
      </Sample>
      <Button title={t('general.BUTTONS.view')} onPress={async () => setPicture(await capturePicture(card))} />
      <Button type="outline" title={t('ModalShareOrSave.share')} onPress={sheet.open} />
      <ModalShareOrSave
        isVisible={sheet.isVisible}
        setIsVisible={sheet.setIsVisible}
        handleSaveToCameraRoll={() => handleSaveViewShot(card)}
        handleShare={() => handleShareViewShot(card, t('ModalShareOrSave.title'), 'Miso')}
        renderPermissions={renderCameraRollPermissions}
      />
      {picture && (
        <Sample name="picture">
          <Image source={{ uri: picture }} style={{ width: '100%', height: 380 }} resizeMode="contain" />
        </Sample>
      )}
    </>
  );
}
