import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = { onCamera: () => void; onGallery: () => void };

export function MintPickPhotoButtons({ onCamera, onGallery }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <View style={styles.column}>
      <Button title={t('mintPickPhoto.takePhoto')} iconName={ICON_NAMES.CAMERA} onPress={onCamera} />
      <Text style={themed.or}> {t('mintPickPhoto.or')}</Text>
      <Button
        type="text"
        size="lg"
        title={t('mintPickPhoto.selectFromGallery')}
        onPress={onGallery}
        containerStyle={styles.gallery}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: verticalScale(8) },
  gallery: { alignSelf: 'center' },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    or: { ...font({ size: 15, height: 22 }), color: themePalettes[theme].text.secondary },
  });
