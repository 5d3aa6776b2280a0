import Camera from '@assets/scenes/share-source-camera.svg';
import Gallery from '@assets/scenes/share-source-gallery.svg';
import { StyleSheet, View } from 'react-native';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import type { ImageSource } from '@/components/dialogs/ImagePicker/useImagePicker';
import { useTexts } from '@/i18n/useTexts';
import { verticalScale } from '@/theme/scaling';

const sources = [
  ['camera', Camera],
  ['gallery', Gallery],
] as const;

/** Where the player's own photo comes from. */
export function CreationModalContent({ onPress }: { onPress: (source: ImageSource) => void }) {
  const { t } = useTexts();
  return (
    <View style={styles.rows}>
      {sources.map(([source, Picture]) => (
        <ClickableCard
          key={source}
          icon={<Picture width={48} height={48} />}
          title={t(`socializeToEarn.shareYourPetPhoto.creationMethod.${source}`)}
          withArrow
          onPress={() => onPress(source)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { gap: verticalScale(16) } });
