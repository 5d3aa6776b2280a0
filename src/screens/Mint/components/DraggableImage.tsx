import { StyleSheet, View } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { RemotePicture } from '@/components/controls/CacheImage/RemotePicture';
import type { useImageDraggable } from '@/hooks/useImageDraggable/useImageDraggable';
import { useTexts } from '@/i18n/useTexts';
import { DraggableView } from '@/platform/draggable';

type Props = Pick<ReturnType<typeof useImageDraggable>, 'dragHandlers' | 'animatedStyles' | 'imageDefaultStyles'> & {
  petImageUri: string;
  backgroundImageUri: string;
  /** The pet is there, or won't come. */
  onImageLoadEnd: () => void;
};

/** The pet on its background: the player moves it with a finger and sizes it with two. */
export function DraggableImage({
  dragHandlers,
  animatedStyles,
  imageDefaultStyles,
  petImageUri,
  backgroundImageUri,
  onImageLoadEnd,
}: Props) {
  const { t } = useTexts();
  return (
    <View style={StyleSheet.absoluteFill}>
      <CacheImage source={backgroundImageUri} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <DraggableView
        {...dragHandlers}
        aria-label={t('mintEditPhoto.title')}
        style={[styles.pet, imageDefaultStyles, animatedStyles]}
      >
        <RemotePicture source={petImageUri} resizeMode="contain" onLoad={onImageLoadEnd} onError={onImageLoadEnd} />
      </DraggableView>
    </View>
  );
}

const styles = StyleSheet.create({ pet: { position: 'absolute' } });
