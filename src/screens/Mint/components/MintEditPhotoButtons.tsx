import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';

type Props = { onPressPlus: () => void; onPressMinus: () => void; onPressBin: () => void };

export function MintEditPhotoButtons({ onPressPlus, onPressMinus, onPressBin }: Props) {
  const { t } = useTexts();
  return (
    <View style={styles.column}>
      <Button type="outline" size="md" iconName="plus" aria-label="+" onPress={onPressPlus} />
      <Button type="outline" size="md" iconName="minus" aria-label="−" onPress={onPressMinus} />
      <Button
        type="outline"
        size="md"
        iconName="bin"
        iconColor="warning"
        aria-label={t('mintNamePhoto.deleteNFTphoto')}
        onPress={onPressBin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { position: 'absolute', top: scale(12), right: scale(12), gap: verticalScale(8) },
});
