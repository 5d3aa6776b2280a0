import Picture from '@assets/scenes/home-pvp-bonus-card.svg';
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';

type Props = { onButtonPress: () => void; containerStyle?: StyleProp<ViewStyle> };

/** Announces the bonus from games against others. */
export function PvpBonusBanner({ onButtonPress, containerStyle }: Props) {
  const { t } = useTexts();
  return (
    <LinearGradient
      colors={['#EF9476', '#FAE1B9']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1.2, y: 1 }}
      style={[styles.card, containerStyle]}
    >
      <View style={styles.picture}>
        <Picture />
      </View>
      <Text style={styles.title}>{t('pvpBonus.title')}</Text>
      <Text style={styles.text}>{t('pvpBonus.text')}</Text>
      <Button
        type="outline"
        size="md"
        isOneColor
        title={t('general.BUTTONS.learnMore')}
        onPress={onButtonPress}
        containerStyle={styles.button}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { gap: verticalScale(8), padding: 16, borderRadius: 12, overflow: 'hidden' },
  picture: { position: 'absolute', right: 0, bottom: 0 },
  title: { ...font({ size: 20, height: 26, weight: '700' }), ...stylesTextOnGradient() },
  text: { ...font({ size: 15, height: 22, weight: '400' }), width: '70%', ...stylesTextOnGradient() },
  button: { alignSelf: 'flex-start' },
});
