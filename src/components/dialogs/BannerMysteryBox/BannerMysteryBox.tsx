import Box from '@assets/things/box-closed.svg';
import Clock from '@assets/things/clock.svg';
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Timer } from '@/components/controls/Timer/Timer';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesTextOnGradient } from '@/theme/styles';

type Props = {
  onPress?: () => void;
  isComingSoon?: { time?: string; onEnd?: () => void };
  isNotAvailable?: boolean;
};

export function BannerMysteryBox({ onPress, isComingSoon, isNotAvailable = false }: Props) {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const sale = isNotAvailable ? 'isNotAvailable' : 'isStart';
  return (
    <Pressable
      role="button"
      disabled={!onPress}
      onPress={onPress}
      style={({ pressed }) => [{ width: windowWidth - 2 * verticalScale(20) }, pressed && styles.pressed]}
    >
      <LinearGradient colors={['#A77FFD', '#FEDCA9']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
        <View style={styles.texts}>
          <Text style={styles.title}>{t(`mysteryBoxes.banner.${isComingSoon ? 'isComing' : sale}.title`)}</Text>
          {isComingSoon ? (
            <View style={styles.countdown}>
              <Clock width={20} height={20} />
              <Timer
                showDays
                endOfTime={isComingSoon.time}
                onEndTime={isComingSoon.onEnd}
                timerStyles={[styles.text, styles.timer]}
              />
              <Text style={styles.text}>{t('mysteryBoxes.banner.isComing.text')}</Text>
            </View>
          ) : (
            <Text style={styles.text}>{t(`mysteryBoxes.banner.${sale}.text`)}</Text>
          )}
        </View>
        <Box width={48} height={48} />
      </LinearGradient>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.9 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: moderateScale(12),
    paddingHorizontal: scale(12),
    paddingVertical: verticalScale(9),
  },
  texts: { flex: 1, marginRight: scale(16) },
  title: {
    ...font({ size: 18, height: 24, weight: '700' }),
    ...stylesTextOnGradient(),
    marginBottom: verticalScale(2),
  },
  text: { ...font({ size: 15, height: 22, weight: '600' }), ...stylesTextOnGradient() },
  countdown: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  timer: { marginLeft: verticalScale(2) },
});
