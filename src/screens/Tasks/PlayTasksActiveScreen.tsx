import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { GameRound } from '@/components/players/GameRound/GameRound';
import { ModalConnectSocials } from '@/components/players/SocialAccounts/ModalConnectSocials';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { PetsStatus } from './components/PetsStatus';
import { SocialTaskCard } from './components/SocialTaskCard';
import { TaskCard } from './components/TaskCard';
import { moveLook, playLook, verifyLook } from './taskLooks';
import { usePlayTasksActive } from './usePlayTasksActive';

/** The day's four energy tasks. */
export function PlayTasksActiveScreen({ route }: ScreenProps<typeof ROUTES.PLAY_TASKS_ACTIVE>) {
  const { t } = useTexts();
  const tasks = usePlayTasksActive(Boolean(route.params?.success));
  const { tasksConfig, busy } = tasks;
  const verify = tasksConfig && verifyLook(tasksConfig.verificationTaskConfig);
  return (
    <Page>
      <NavigationBar
        backIcon="leftArrow"
        isBackDisabled={busy !== undefined}
        navigationWidget="TASKS"
        currentNavigation="ACTIVE"
      />
      <PullToRefresh
        refreshing={tasks.tasksConfigLoading}
        onRefresh={tasks.refresh}
        textLoading={t('pullToRefresh.reloadTasks.text')}
        renderItem={() => (
          <View style={styles.content}>
            <BlockHeader title={t('playScreen.dailyTasks')} text={t('playScreen.dailyTasksInfo')} />
            <GameRound />
            {tasksConfig && (
              <View>
                <SocialTaskCard
                  config={tasksConfig.socialTaskConfig}
                  isConnected={tasks.isConnected}
                  busy={busy}
                  onPress={tasks.openShare}
                  onCompletedPress={tasks.showShareResult}
                />
                {verify && <TaskCard kind="VERIFY" look={verify} busy={busy} onPress={tasks.openVerify} />}
                <TaskCard
                  kind="MOVE"
                  look={moveLook(tasksConfig.moveTaskConfig, tasks.isUnsent(tasksConfig.moveTaskConfig))}
                  busy={busy}
                  onPress={tasks.openMove}
                />
                <TaskCard
                  kind="PLAY"
                  look={playLook(tasksConfig.playTaskConfig, tasks.isUnsent(tasksConfig.playTaskConfig))}
                  busy={busy}
                  onPress={tasks.openPlay}
                />
              </View>
            )}
            {!tasksConfig && (tasks.tasksConfigFailed ? <LoadFailed onRetry={tasks.reload} /> : <LoadingComponent />)}
          </View>
        )}
      />
      <ModalConnectSocials
        isVisible={tasks.isConnecting}
        setIsVisible={tasks.setIsConnecting}
        onSuccess={tasks.startShare}
      />
      <PetsStatus />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingTop: verticalScale(16) },
});
