import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Page } from '@/components/frame/Page/Page';
import { HostedGame } from '@/components/frame/UnityWrapper/HostedGame';
import { GameLoadingScreen } from '@/components/games/GameLoading/GameLoadingScreen';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { reloadApp } from '@/utils/env';
import type { RoyalState } from './createRoyalRun';
import { nftRoyal } from './duel';
import { serializeGameConfig } from './gameEvents';
import { useNftRoyalGameProgress } from './useNftRoyalGameProgress';

/** The run itself, from its preparation to its result. */
export function NftRoyalPlayGameScreen({ route }: ScreenProps<typeof ROUTES.NFT_ROYAL_PLAY_GAME>) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { run, game, gameVisible, cover, renderAttempt } = useNftRoyalGameProgress(route.params?.isNewCreated);
  return (
    <Page>
      <StatusBar hidden />
      {gameVisible && game && (
        <HostedGame
          game={run}
          title={t(`HomeScreen.GamesBlock.games.${nftRoyal.id}.title`)}
          launchData={{ ...serializeGameConfig(game.gameplayConfig), theme }}
          isLandscape={cover !== 'prepare'}
          mustReport
          timer={{ skip: true, withOpacity: true }}
          onExit={run.exitOnErrorModal}
        />
      )}
      {cover && <Cover key={`${cover} ${renderAttempt}`} type={cover} />}
    </Page>
  );
}

function Cover({ type }: { type: NonNullable<RoyalState['cover']> }) {
  return (
    <View style={styles.cover}>
      {type === 'finish' && <ActivityIndicator size="large" color={themePalettes.light.text.onLight} />}
      {(type === 'prepare' || type === 'complete') && <NftRoyalLoadingScreen type={type} />}
    </View>
  );
}

/** So long a page may take to get ready. */
const PATIENCE = 25_000;

function NftRoyalLoadingScreen({ type }: { type: 'prepare' | 'complete' }) {
  const { t } = useTexts();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const text = `HomeScreen.NftRoyal.NftRoyalLoadingScreen.${type}` as const;
  return (
    <GameLoadingScreen
      type={nftRoyal.id}
      animationName="nftRoyalLoading"
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
    >
      {isLate && type === 'prepare' && (
        <Button
          type="outline"
          isOneColor
          title={t('general.BUTTONS.reloadApp')}
          debouncedPress
          onPress={reloadApp}
          containerStyle={styles.button}
        />
      )}
    </GameLoadingScreen>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    justifyContent: 'center',
    backgroundColor: gameOf(nftRoyal.id).color,
  },
  button: { alignSelf: 'center', marginTop: verticalScale(20) },
});
