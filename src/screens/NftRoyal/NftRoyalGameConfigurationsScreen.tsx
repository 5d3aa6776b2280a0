import { ScrollView, StyleSheet } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Divider } from '@/components/controls/Divider/Divider';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { Choice } from './components/Choice';
import { DifficultyIcon, NftRoyalGameModsIcon, NftRoyalGameSettingsModal } from './components/GameSettings';
import { useNftRoyalGameConfigurationsScreen } from './useNftRoyalGameConfigurationsScreen';

/** What an own game is about: its mode, how hard it is, and how many lives both players have. */
export function NftRoyalGameConfigurationsScreen() {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const sheet = useVisibleHook();
  const {
    nftRoyaleGameConfig: offered,
    isLoading,
    reload,
    gameMode,
    onSelectGameMode,
    gameDifficulty,
    onSelectGameDifficulty,
    gameLivesCount,
    onSelectGameLivesCount,
    canGoNext,
    navigateToInput,
  } = useNftRoyalGameConfigurationsScreen();
  /** Of a card, when so many fill the window. */
  const widthOf = (cards: number) => (windowWidth - 2 * scale(20) - (cards - 1) * 12) / cards;
  const text = 'HomeScreen.NftRoyal.NftRoyalGameSettings';
  const describe = (value: 'gameMode.Score' | 'gameMode.Fruits' | `difficultyType.${'Easy' | 'Medium' | 'Hard'}`) => (
    <>
      <TypoText type="SUBHEAD_BIG_BOLD" textAlign="center">
        {t(`${text}.${value}.title`)}
      </TypoText>
      <TypoText type="BODY_LITTLE" textAlign="center">
        {t(`${text}.${value}.text`)}
      </TypoText>
    </>
  );

  return (
    <Page>
      <NavigationBar
        filled={false}
        backIcon="leftArrow"
        title={t('general.KEYS.gameSettings')}
        settingsIcon="question"
        settingsIconSize={20}
        onPressSettings={sheet.open}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        {offered ? (
          <>
            <Choice
              name={t('general.KEYS.mode')}
              data={offered.gameModes}
              selected={gameMode}
              onSelect={onSelectGameMode}
              cardWidth={widthOf(2)}
              renderCard={mode => (
                <>
                  <NftRoyalGameModsIcon slug={mode} />
                  {describe(`gameMode.${mode}`)}
                </>
              )}
            />
            <Divider />
            <Choice
              name={t('general.KEYS.difficulty')}
              data={offered.gameComplexities}
              selected={gameDifficulty}
              onSelect={onSelectGameDifficulty}
              cardWidth={widthOf(3) > 140 ? widthOf(3) : 160}
              renderCard={difficulty => (
                <>
                  <DifficultyIcon slug={difficulty} />
                  {describe(`difficultyType.${difficulty}`)}
                </>
              )}
            />
            <Divider />
            <Choice
              name={t('general.KEYS.livesCount')}
              text={t(`${text}.lives`)}
              data={offered.gameLives.map(({ count }) => count)}
              selected={gameLivesCount}
              onSelect={onSelectGameLivesCount}
              cardWidth={100}
              isRow
              renderCard={lives => (
                <>
                  <TypoText type="SUBHEAD_BIG_BOLD">{lives}</TypoText>
                  <CacheImage
                    source={offered.gameLives.find(({ count }) => count === lives)?.imageUrl}
                    style={styles.life}
                  />
                </>
              )}
            />
          </>
        ) : isLoading ? (
          <LoadingComponent />
        ) : (
          <LoadFailed onRetry={reload} />
        )}
      </ScrollView>
      <ButtonsBottom
        safe
        title={t('general.BUTTONS.continueToNextStep')}
        disabled={!canGoNext}
        onPress={navigateToInput}
      />
      <NftRoyalGameSettingsModal isVisible={sheet.isVisible} onClose={sheet.close} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: verticalScale(24), paddingVertical: verticalScale(20) },
  life: { width: 20, height: 20, backgroundColor: 'transparent' },
});
