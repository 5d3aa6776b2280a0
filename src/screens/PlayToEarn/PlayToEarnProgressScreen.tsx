import { StyleSheet, View } from 'react-native';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Page } from '@/components/frame/Page/Page';
import { HostedGame } from '@/components/frame/UnityWrapper/HostedGame';
import { getLaunchData } from '@/components/frame/UnityWrapper/runnerGame';
import { useTexts } from '@/i18n/useTexts';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { GameModal } from './components/GameModal';
import { LinearLoaderProgress } from './components/LinearLoaderProgress';
import { usePlayToEarnProgress } from './usePlayToEarnProgress';

/** The runner game, over the whole window. */
export function PlayToEarnProgressScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { run, phase, progress, modalVisible, gameState, gameData, isPractice } = usePlayToEarnProgress();
  return (
    <Page>
      <HostedGame
        game={run}
        title={t('playScreen.playCards.PLAY_title')}
        launchData={getLaunchData(theme)}
        isCovered={modalVisible}
        onExit={run.errorModalClose}
      >
        {phase === 'loading' && (
          <View style={[StyleSheet.absoluteFill, stylesSafeArea(theme)]}>
            <LinearLoaderProgress progress={progress} onLoadingLineStop={run.onLoadingLineStop} />
          </View>
        )}
      </HostedGame>
      {phase === 'leaving' && <LoadingComponent fullPage />}
      <GameModal
        isVisible={modalVisible}
        modalStatus={gameState}
        isPractice={isPractice}
        gameData={gameData}
        onAccept={run.onModalAccept}
        onDismiss={run.handleOnDismiss}
      />
    </Page>
  );
}
