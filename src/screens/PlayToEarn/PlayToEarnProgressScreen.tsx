import { StyleSheet, View } from 'react-native';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { CustomHorizontalModal } from '@/components/dialogs/CustomHorizontalModal/CustomHorizontalModal';
import { Page } from '@/components/frame/Page/Page';
import { PauseGameTimer } from '@/components/frame/PauseGameTimer/PauseGameTimer';
import { UnityWrapper } from '@/components/frame/UnityWrapper/UnityWrapper';
import { useTexts } from '@/i18n/useTexts';
import { stylesSafeArea } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { cactusGameEndpoint, isDesktop, isWeb } from '@/utils/env';
import { GameModal } from './components/GameModal';
import { LinearLoaderProgress } from './components/LinearLoaderProgress';
import { usePlayToEarnProgress } from './usePlayToEarnProgress';

const browser = isDesktop ? 'textWebDesktop' : 'textWebMobile';

/** The runner game, over the whole window. */
export function PlayToEarnProgressScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { unityWrapperRef, ...run } = usePlayToEarnProgress();
  return (
    <Page>
      {run.gameVisible ? (
        <UnityWrapper
          key={run.renderAttempt}
          ref={unityWrapperRef}
          uri={cactusGameEndpoint}
          title={t('playScreen.playCards.PLAY_title')}
          isLandscape
          onMessage={run.handleOnMessage}
          openErrorModal={run.errorModalOpen}
        />
      ) : (
        <LoadingComponent fullPage />
      )}
      {run.showLoader && (
        <View style={[StyleSheet.absoluteFill, stylesSafeArea(theme)]}>
          <LinearLoaderProgress progress={run.progress} onLoadingLineStop={run.onLoadingLineStop} />
        </View>
      )}
      <PauseGameTimer
        visibility={run.timerVisible}
        onTimerEnd={run.onTimerEnd}
        gameTimerText={t(`playToEarn.modals.gameTimer.${isWeb ? browser : 'text'}`)}
      />
      <GameModal
        isVisible={run.modalVisible}
        modalStatus={run.gameState}
        isPractice={run.isPractice}
        gameData={run.gameData}
        onAccept={run.onModalAccept}
        onDismiss={run.handleOnDismiss}
      />
      <CustomHorizontalModal
        isVisible={run.errorModal}
        titleText={t('errorBoundary.title')}
        infoText={run.errorText}
        firstButtonText={t('errorBoundary.reloadApp')}
        onFirstButtonClick={run.handleOnErrorAgree}
        secondButtonText={t('moveToEarn.modals.leaveWithOutFinishBtn1')}
        onSecondButtonClick={run.errorModalClose}
      />
    </Page>
  );
}
