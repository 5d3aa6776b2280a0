/*
 * Runs a game inside a frame, next to samples of the countdown, a hosted video and a chart. The
 * screen decides whether the game is mounted and in which orientation; Run then talks to the game
 * by messages. The game reports that it is initialised and gets launch data, reports that it is
 * ready and a countdown starts, and the end of the countdown sends play. A pause, loss, win or
 * error opens a modal, from which the player goes on, reloads the game or leaves.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { CustomHorizontalModal } from '@/components/dialogs/CustomHorizontalModal/CustomHorizontalModal';
import { Chart } from '@/components/frame/Chart/Chart';
import { HostedVideo } from '@/components/frame/HostedVideo/HostedVideo';
import { PauseGameTimer } from '@/components/frame/PauseGameTimer/PauseGameTimer';
import { type GameMessage, messageTypes } from '@/components/frame/UnityWrapper/bridge';
import { getLaunchData } from '@/components/frame/UnityWrapper/runnerGame';
import { type GameHandle, UnityWrapper } from '@/components/frame/UnityWrapper/UnityWrapper';
import { useTexts } from '@/i18n/useTexts';
import { toastSuccess } from '@/providers/errors/toasts';
import { useTheme } from '@/theme/ThemeProvider';
import { cactusGameEndpoint } from '@/utils/env';
import { Sample } from '../Sample';

/**
 * Passed to the countdown inside Run. It is a fixed Russian string rather than a translation key,
 * so it does not follow the language of useTexts.
 */
const CAPTION = 'Нажмите, чтобы перепрыгивать препятствия. Зарабатывайте очки и собирайте фрукты';

/** The game itself comes from RUNNER_GAME_URL, or from the address of this page. */
export default function Game() {
  // Mounts and unmounts Run. Leaving sets it to false, which drops Run's attempt, countdown and
  // stop state, so the next start begins afresh.
  const [isPlaying, setIsPlaying] = useState(false);
  const [isLandscape, setIsLandscape] = useState(false);
  const [isCounting, setIsCounting] = useState(false);
  // React batches the two updates made in a press handler, so Run mounts with the chosen
  // orientation already set. Pressing the other button during a game changes isLandscape but keeps
  // the same Run mounted.
  const start = (isOnItsSide: boolean) => {
    setIsLandscape(isOnItsSide);
    setIsPlaying(true);
  };
  return (
    <>
      <Sample name="game" row>
        <Button size="md" title="Play" onPress={() => start(false)} />
        <Button size="md" title="Play in landscape" onPress={() => start(true)} />
        <Button size="md" title="Countdown" onPress={() => setIsCounting(true)} />
      </Sample>
      {isPlaying && <Run isLandscape={isLandscape} leave={() => setIsPlaying(false)} />}
      <View style={styles.stage}>
        <TypoText type="BODY_MEDIUM">What lies behind the countdown</TypoText>
        <PauseGameTimer visibility={isCounting} onTimerEnd={() => setIsCounting(false)} withOpacity skip />
      </View>
      <Sample name="hosted video">
        <HostedVideo uri={cactusGameEndpoint} title="Video" />
      </Sample>
      <Sample name="chart">
        <View style={styles.stage}>
          <Chart symbol="ZLVUSDT" />
        </View>
      </Sample>
    </>
  );
}

/**
 * Holds one game session. The countdown and the modal are drawn beside the frame and are driven by
 * isCounting and stop.
 */
function Run({ isLandscape, leave }: { isLandscape: boolean; leave: () => void }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const game = useRef<GameHandle>(null);
  // Used as the frame's React key. Raising it, for example from 0 to 1, makes React discard the
  // frame and mount a new one, so the opening messages are exchanged again.
  const [attempt, setAttempt] = useState(0);
  const [isCounting, setIsCounting] = useState(false);
  // The message that halted the game, or undefined while nothing has. It opens the modal, chooses
  // between its error and pause wording, and supplies the body shown by the toast button.
  const [stop, setStop] = useState<GameMessage>();

  // Serves both the end of the countdown and the modal's first button after a halt other than an
  // error. It clears both states because either may have led here; if the frame's ref is null, the
  // optional calls are skipped.
  const play = () => {
    setIsCounting(false);
    setStop(undefined);
    game.current?.focus();
    game.current?.handleSendMessage({ message: messageTypes.play });
  };
  // The tested names are all different, so one message takes at most one branch, and an unlisted
  // message is ignored.
  const onMessage = (told: GameMessage) => {
    if (told.message === 'gameInited')
      game.current?.handleSendMessage({ message: messageTypes.getLaunchData, messageBody: getLaunchData(theme) });
    if (told.message === 'onReady') setIsCounting(true);
    if (['fruit-pause', 'loose', 'win', 'error'].includes(told.message)) setStop(told);
  };
  return (
    <View style={isLandscape ? styles.window : styles.stage}>
      <UnityWrapper
        key={attempt}
        ref={game}
        uri={cactusGameEndpoint}
        title="Runner"
        isLandscape={isLandscape}
        onMessage={onMessage}
        openErrorModal={() => setStop({ message: 'error', messageBody: {} })}
      />
      <PauseGameTimer visibility={isCounting} onTimerEnd={play} gameTimerText={CAPTION} />
      <CustomHorizontalModal
        isVisible={stop !== undefined}
        titleText={stop?.message === 'error' ? t('errorBoundary.title') : t('playToEarn.modals.pause.title')}
        infoText={t('playToEarn.modals.pause.text')}
        firstButtonText={stop?.message === 'error' ? t('errorBoundary.reloadApp') : t('playToEarn.modals.pause.cancel')}
        onFirstButtonClick={() => {
          // After a pause, loss or win the same frame is told to play again. An error skips that
          // and remounts the frame instead, clearing stop first so the modal does not stay over
          // the new attempt.
          if (stop?.message !== 'error') return play();
          setStop(undefined);
          setAttempt(attempt + 1);
        }}
        secondButtonText={t('moveToEarn.modals.leaveWithOutFinishBtn1')}
        onSecondButtonClick={leave}
      >
        <Button
          type="text"
          size="md"
          title="Toast"
          onPress={() => toastSuccess(undefined, JSON.stringify(stop?.messageBody))}
        />
      </CustomHorizontalModal>
    </View>
  );
}

/**
 * The cast only satisfies the style type; the value at run time is still 'fixed', which in a
 * browser places the landscape window against the viewport instead of its parent.
 */
const styles = StyleSheet.create({
  stage: { height: 320 },
  window: { position: 'fixed' as 'absolute', inset: 0, zIndex: 1 },
});
