/*
 * Shows a countdown to the next game iteration above the player's energy. The date comes from the
 * config and the energy from the user; when the countdown ends, the config is fetched again to
 * learn the next date.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Timer } from '@/components/controls/Timer/Timer';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The time left of the day's round, and the energy that the player has collected in it. */
export function GameRound() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { user } = useUser();
  // Until there is a config, the label stands without a timer. The check of isRefetching in
  // onEndTime keeps a second request from starting while one is running.
  const { config, isRefetching, refetchConfig } = useConfig();
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.text}>{t('playScreen.timeLeftToComplete')}</Text>
        {config && (
          <Timer
            endOfTime={config.nextGameIterationDate}
            timerStyles={styles.time}
            thresholdTime={60}
            thresholdReachedStyles={styles.ending}
            onEndTime={() => {
              if (!isRefetching) void refetchConfig();
            }}
          />
        )}
      </View>
      <PlayEnergy energy={user?.energy ?? 0} />
    </View>
  );
}

/**
 * The ending style sets only a colour, as it is meant to lie over time and keep its font. Tabular
 * figures are equally wide, so the countdown doesn't shift as its digits change.
 */
const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    box: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(12) },
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: scale(8) },
    text: { ...font({ size: 14, height: 20, weight: '600' }), color: text.secondary },
    time: { ...font({ size: 14, height: 20, weight: '700' }), color: text.primary, fontVariant: ['tabular-nums'] },
    ending: { color: text.danger },
  });
};
