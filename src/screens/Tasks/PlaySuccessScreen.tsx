import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { type PlayTaskSuccessParams, ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { SuccessTaskEnergyBlock, SuccessTaskPetsExp } from './components/SuccessTaskBlocks';
import { GameSummary, WalkSummary } from './components/TaskSummary';
import { earnedExp, rewardedPets } from './rewards';

function textsOf(game: PlayTaskSuccessParams['game'], isEarned: boolean) {
  if (isEarned) {
    return {
      title: `playSuccessScreen.emptyStates.${game}.title`,
      text: `playSuccessScreen.emptyStates.${game}.text`,
    } as const;
  }
  if (game === 'SOCIAL') {
    return {
      title: 'playScreen.playCards.SHARE_failed_title',
      text: 'playScreen.playCards.SHARE_failed_text',
    } as const;
  }
  return {
    title: `playSuccessScreen.emptyStates.${game}.failTitle`,
    text: `playSuccessScreen.emptyStates.${game}.failText`,
  } as const;
}

/** Where each of the day's tasks ends. */
export function PlaySuccessScreen({ route }: ScreenProps<typeof ROUTES.PLAY_TASK_SUCCESS>) {
  const { game, maxEnergy = 0, earnedEnergy = 0, petExperienceRewards, walkGame, playGame } = route.params;
  const { t } = useTexts();
  const { theme } = useTheme();
  const { navigate, navigateToPlay, blockHardwareBack } = useNavigation();
  const { verifyTask, pets } = usePlay();
  useOnFocus(() => blockHardwareBack());

  const isEarned = earnedEnergy > 0;
  const texts = textsOf(game, isEarned);
  const rewards =
    game === 'VERIFY' ? verifyTask?.tasks?.flatMap(task => task.petExperienceRewards ?? []) : petExperienceRewards;
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={stylesSafeArea(theme)}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Animation animation={isEarned ? 'money' : 'cry'} style={styles.animation} />}
            title={t(texts.title)}
            text={t(texts.text)}
          />
        </View>
        <SuccessTaskEnergyBlock earnedEnergy={earnedEnergy} maxEnergy={maxEnergy} />
        {isEarned && petExperienceRewards && (
          <View style={styles.experience}>
            <SuccessTaskPetsExp
              collectedExp={earnedExp(rewards)}
              onPress={() => navigate(ROUTES.PLAY_COLLECTED_EXPERIENCE, { pets: rewardedPets(rewards, pets) })}
            />
          </View>
        )}
        {game === 'MOVE' && walkGame && <WalkSummary {...walkGame} />}
        {game === 'PLAY' && playGame && <GameSummary {...playGame} />}
      </ScrollView>
      <ButtonsBottom safe title={t('playSuccessScreen.button')} onPress={() => navigate(ROUTES.PLAY_TASKS_ACTIVE)}>
        <Button type="outline" title={t('playSuccessScreen.button2')} debouncedPress onPress={navigateToPlay} />
      </ButtonsBottom>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
  header: { marginBottom: verticalScale(20) },
  animation: { width: 200 },
  experience: { marginTop: verticalScale(16) },
});
