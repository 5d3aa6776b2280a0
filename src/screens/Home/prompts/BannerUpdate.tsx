import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';
import { appVersion } from '@/utils/env';

type Props = { onPress: () => void; onCloseButton: () => void };

/** Says that this is a new version, and leads to what is new in it. */
export function BannerUpdate({ onPress, onCloseButton }: Props) {
  const { t } = useTexts();
  return (
    <View>
      <Pressable role="button" onPress={onPress} style={({ pressed }) => pressed && styles.pressed}>
        <LinearGradient colors={['#A77FFD', '#FEDCA9']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
          <Text style={styles.title}>{t('updateModal.banner.title')}</Text>
          <Text style={styles.text}>{t('updateModal.banner.text', { version: appVersion })}</Text>
        </LinearGradient>
      </Pressable>
      {/* Beside the other button: a screen reader reaches none inside it. */}
      <Button
        type="outline"
        size="sm"
        isOneColor
        iconName="close"
        onPress={onCloseButton}
        containerStyle={styles.close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.9 },
  card: {
    gap: verticalScale(2),
    paddingHorizontal: scale(16),
    paddingVertical: verticalScale(12),
    borderRadius: moderateScale(12),
  },
  title: { ...font({ size: 18, height: 24, weight: '700' }), ...stylesTextOnGradient(), paddingRight: 40 },
  text: { ...font({ size: 15, height: 22, weight: '600' }), ...stylesTextOnGradient() },
  close: { position: 'absolute', top: verticalScale(8), right: scale(16) },
});
