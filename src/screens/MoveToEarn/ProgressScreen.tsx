import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { Page } from '@/components/frame/Page/Page';
import { PauseGameTimer } from '@/components/frame/PauseGameTimer/PauseGameTimer';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { CircleTimer } from './components/CircleTimer';
import { ProgressFooter } from './components/ProgressFooter';
import { ProgressNavBar } from './components/ProgressNavBar';
import { WalkInfo } from './components/WalkInfo';
import { useProgressScreen } from './useProgressScreen';
import { MAX_SPEED, MIN_SPEED } from './walk';

/** The walk itself. */
export function ProgressScreen({ route }: ScreenProps<typeof ROUTES.MOVE_TO_EARN_PROGRESS>) {
  const { pedometer } = route.params.permissions;
  const { t } = useTexts();
  const { moveTask } = usePlay();
  const { isVeryLowWindow } = useDimensions();
  const walk = useProgressScreen({ pedometer });
  const { task, speed, isPaused, modalType } = walk;
  const isStill = isPaused || speed < MIN_SPEED;

  let message = '';
  if (!isPaused && speed < MIN_SPEED) message = t('moveToEarn.progress.walkStoppedMessage');
  if (speed > MAX_SPEED) message = t('moveToEarn.progress.tooFastMessage');

  return (
    <Page>
      <ProgressNavBar energy={moveTask?.maxEnergyReward} onBack={walk.onLeaveWithOutFinish} />
      <PauseGameTimer visibility={walk.isPrepareTimerVisible} onTimerEnd={walk.hideTimer} skip withOpacity />
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={walk.isPrepareTimerVisible && styles.faded}
        contentContainerStyle={[styles.content, isVeryLowWindow && styles.low]}
      >
        <CircleTimer remainingTime={walk.remainingTime} maxTimeSeconds={walk.maxTimeSeconds} isWalkStopped={isStill} />
        <PlayEnergy energy={walk.energyEarned} maxEnergy={moveTask?.maxEnergyReward} />
        <WalkInfo
          distanceTraveled={walk.distanceTraveled}
          maxDistanceMeters={task?.maxDistanceMeters}
          speed={isStill ? 0 : speed}
          currentStepCount={walk.stepsWalked}
          pedometerDisabled={!pedometer}
          walkStatus={walk.walkStatus}
        />
      </ScrollView>
      <SafeAreaView edges={['bottom']}>
        <ProgressFooter
          message={message}
          isPaused={isPaused}
          isStarting={walk.isStarting}
          isOver={walk.isOver}
          onStop={walk.onStop}
          onPause={walk.togglePause}
        />
      </SafeAreaView>
      <CustomModal
        isVisible={walk.isVisibleModal}
        icon={<ImageZolvard type="attention" />}
        titleText={t(`moveToEarn.modals.${modalType}`)}
        infoText={t(`moveToEarn.modals.${modalType}Text`)}
        firstButtonText={t(`moveToEarn.modals.${modalType}Btn1`)}
        firstButtonType={modalType === 'prepare' ? undefined : 'critical'}
        firstButtonLoading={modalType === 'prepare' && walk.isStarting}
        onFirstButtonClick={walk.modalFirstButtonAction}
        secondButtonText={t(`moveToEarn.modals.${modalType}Btn2`)}
        onSecondButtonClick={walk.handleModalSecondButton}
      />
      <CustomModal
        isVisible={walk.isLocationProblem}
        icon={<ImageZolvard type="cry" />}
        titleText={t('moveToEarn.locationProblem.title')}
        infoText={t('moveToEarn.locationProblem.text')}
        firstButtonText={t('moveToEarn.locationProblem.button')}
        onFirstButtonClick={walk.leave}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  /** Behind the numbers of the start countdown. */
  faded: { opacity: 0.15 },
  content: {
    gap: verticalScale(20),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(16),
  },
  low: { gap: verticalScale(12), paddingVertical: verticalScale(8) },
});
