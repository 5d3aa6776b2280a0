import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

export const PAUSE_GAME_TIMER_COUNT = 3;

type CountdownProps = {
  /** Called once, when the count is over or skipped. */
  onTimerEnd: () => void;
  /** Under the number. */
  gameTimerText?: string;
  /** Leaves the screen behind it visible. */
  withOpacity?: boolean;
  skip?: boolean;
};

/** Counts down over the whole screen before a game or a walk starts; each time that it shows, from the beginning. */
export const PauseGameTimer = ({ visibility, ...countdown }: CountdownProps & { visibility: boolean }) =>
  visibility && <Countdown {...countdown} />;

function Countdown({ onTimerEnd, gameTimerText, withOpacity = false, skip = false }: CountdownProps) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const [count, setCount] = useState(PAUSE_GAME_TIMER_COUNT);

  const tick = useEffectEvent(() => (count > 0 ? setCount(count - 1) : onTimerEnd()));
  useEffect(() => {
    const timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [count]);

  return (
    <View style={[styles.cover, !withOpacity && styles.filled]}>
      <Text role="timer" style={styles.count}>
        {count}
      </Text>
      {gameTimerText !== undefined && (
        <TypoText type="BODY_MEDIUM" textAlign="center">
          {gameTimerText}
        </TypoText>
      )}
      {skip && (
        <Button
          type={withOpacity ? 'outline' : 'text'}
          size="md"
          title={t('moveToEarn.skip')}
          onPress={onTimerEnd}
          containerStyle={styles.skip}
        />
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, text } = themePalettes[theme];
  return StyleSheet.create({
    cover: {
      ...StyleSheet.absoluteFill,
      zIndex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(8),
      padding: scale(20),
    },
    filled: { backgroundColor: background },
    skip: { alignSelf: 'center' },
    count: { ...font({ size: 150, weight: '800' }), color: text.accent },
  });
};
