import { StyleSheet, Text, View } from 'react-native';
import type { DetectionResult, DraftImage } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { RecognitionResults } from '@/components/pets/RecognitionResults/RecognitionResults';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  savedPhoto: DraftImage | null;
  detectionResult: DetectionResult[] | null;
  onPreviewClick: () => void;
  onEditClick: () => void;
};

/** The composed picture, and what the server saw on the photo. */
export function MintPetDetectionInfo({ savedPhoto, detectionResult, onPreviewClick, onEditClick }: Props) {
  const { t } = useTexts();
  const themed = useThemedStyles(createStyles);
  return (
    <View style={themed.block}>
      <View style={styles.row}>
        <CacheImage source={savedPhoto?.url} resizeMode="contain" style={styles.picture} />
        <View style={styles.buttons}>
          <Button type="outline" size="md" iconName="fullSize" onPress={onPreviewClick} />
          <Button type="outline" size="md" iconName="pencil" onPress={onEditClick} />
        </View>
      </View>
      {detectionResult && <RecognitionResults detectionResult={detectionResult} />}
      <Text style={themed.text}>{t('mintNamePhoto.infoText')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scale(16) },
  picture: { width: scale(120), height: scale(120), borderRadius: moderateScale(12) },
  buttons: { gap: verticalScale(12) },
});

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    block: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) },
    text: { ...font({ size: 14, height: 20 }), color: themePalettes[theme].text.secondary },
  });
