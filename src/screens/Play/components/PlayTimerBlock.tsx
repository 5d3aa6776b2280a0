import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { Timer } from '@/components/controls/Timer/Timer';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { playContextConfig, usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { SECTION } from '@/utils/headings';
import { useCommunityModal } from '../useCommunityModal';

/** How long the round lasts, what the player has collected in it, and the way to its tasks. */
export function PlayTimerBlock() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { navigate, navigateToMint, navigateToTasks } = useNavigation();
  const { user, reloadUser } = useUser();
  const { config, isRefetching, refetchConfig } = useConfig();
  const { playablePets, isGameInIteration } = usePlay();
  const community = useCommunityModal();
  const hasPlayingPets = Boolean(playablePets?.length);

  const start = async () => {
    if (await community.canOpenCommunityModal()) community.open();
    else navigateToTasks();
  };
  const startNextRound = () => {
    if (isRefetching) return;
    void refetchConfig();
    void reloadUser();
  };
  return (
    <View style={styles.card}>
      <View style={styles.countdown}>
        <TypoText role="heading" {...SECTION} type="SUBHEAD_SMALL_SEMIBOLD">
          {t('playScreen.timeToComplete')}
        </TypoText>
        <Timer
          endOfTime={config?.nextGameIterationDate}
          onEndTime={startNextRound}
          timerStyles={styles.time}
          thresholdTime={60}
          thresholdReachedStyles={styles.lastMinute}
        />
      </View>
      <PlayEnergy energy={user?.energy ?? 0} />
      {isGameInIteration && (
        <AlertCard text={t('gameIterationText.text', { minutes: playContextConfig.iterationTime })} />
      )}
      {hasPlayingPets ? (
        <Button title={t('playScreen.startPlaying')} disabled={isGameInIteration} debouncedPress onPress={start} />
      ) : (
        <Button title={t('playScreen.mintNew')} debouncedPress onPress={() => navigateToMint()} />
      )}
      <Button
        type="text"
        title={t('playScreen.howToPlay')}
        iconName="question"
        iconSize={24}
        debouncedPress
        onPress={() => navigate(ROUTES.HOW_TO_PLAY, { canStart: hasPlayingPets && !isGameInIteration })}
        containerStyle={styles.howTo}
      />
      {community.renderCommunityModal()}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      gap: verticalScale(16),
      marginVertical: verticalScale(20),
      padding: 20,
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
    },
    countdown: { alignItems: 'center' },
    time: { ...font({ size: 40, height: 48, weight: '600' }), color: text.primary, fontVariant: ['tabular-nums'] },
    lastMinute: { color: text.danger },
    howTo: { alignSelf: 'center' },
  });
};
