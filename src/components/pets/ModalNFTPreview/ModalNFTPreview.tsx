import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';

type Props = {
  isVisible: boolean;
  image?: string | null;
  title?: string;
  text?: string;
  onClose: () => void;
  /** Under the picture. */
  button?: ReactNode;
};

/** Shows a pet's picture as large as the screen allows. */
export function ModalNFTPreview({ isVisible, image, title, text, onClose, button }: Props) {
  const { t } = useTexts();
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={onClose}
      modalHeight={700}
      titleText={title ?? t('modal.nftPreview.title')}
      additionalText={text ?? t('modal.nftPreview.text')}
    >
      {image ? <CacheImage source={image} resizeMode="contain" style={styles.picture} /> : null}
      {button}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ picture: { aspectRatio: 1, marginBottom: scale(20), borderRadius: 8 } });
