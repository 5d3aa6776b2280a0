import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { SelectableCard } from '@/components/controls/SelectableCard/SelectableCard';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { ModalNFTPreview } from '@/components/pets/ModalNFTPreview/ModalNFTPreview';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { stylesAlignCenter } from '@/theme/styles';
import { isWeb } from '@/utils/env';

type Props = {
  id: string;
  /** Its address. */
  image?: string | null;
  selectedImage: string | undefined;
  onSelectImage: (id: string) => void;
};

/** One of the pictures that the server has drawn, for the player to choose. */
export function MintGeneratedImage({ id, image, selectedImage, onSelectImage }: Props) {
  const { t } = useTexts();
  const preview = useVisibleHook();
  const [loadedImage, setLoadedImage] = useState<string>();
  const select = () => onSelectImage(id);
  return (
    <View>
      <SelectableCard
        aria-label={t('nftSelectGeneration.select')}
        isSelected={id === selectedImage}
        onPress={select}
        style={styles.card}
      >
        <CacheImage
          source={image}
          resizeMode="contain"
          onLoad={() => setLoadedImage(image ?? undefined)}
          style={styles.picture}
        />
        {!isWeb && image && image !== loadedImage && (
          <View style={StyleSheet.absoluteFill}>
            <ThemedSpinner loading size="large" containerStyle={stylesAlignCenter()} />
          </View>
        )}
      </SelectableCard>
      {image && (
        <>
          <View style={styles.corner}>
            <Button type="outline" size="md" iconName="fullSize" onPress={preview.open} />
          </View>
          <ModalNFTPreview
            isVisible={preview.isVisible}
            image={image}
            onClose={preview.close}
            button={
              <Button
                title={t('nftSelectGeneration.select')}
                onPress={() => {
                  select();
                  preview.close();
                }}
              />
            }
          />
        </>
      )}
    </View>
  );
}

const PADDING = 8;

const styles = StyleSheet.create({
  card: { padding: PADDING },
  picture: { aspectRatio: 1, borderRadius: 6 },
  corner: { position: 'absolute', top: 2 * PADDING, right: 2 * PADDING },
});
