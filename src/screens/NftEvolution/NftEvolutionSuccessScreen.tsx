import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { outcomeColors } from '@/components/games/GameResult/GameResult';
import { PrizeReveal } from '@/components/games/PrizeReveal/PrizeReveal';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { RankIcon } from '@/components/pets/RankIcon/RankIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { BreedingAnimatedCards } from './components/BreedingAnimatedCards';
import { BreedingStages } from './components/BreedingStages';
import { drafts } from './drafts';
import { useDraft } from './useDraft';

const color = outcomeColors.Won;
const WHITE = themePalettes.light.text.onLight;

/** What two pets have given: a draft, which is minted now or later. */
export function NftEvolutionSuccessScreen({ route }: ScreenProps<typeof ROUTES.NFT_EVOLUTION_SUCCESS>) {
  const { t } = useTexts();
  const { id, isNew = false } = route.params;
  const { navigate, goBack, popToTop, blockHardwareBack } = useNavigation();
  const { draft, isFailed, reload } = useDraft(id, isNew);
  const rank = useRankTitle()(draft?.rank);
  const [isRevealing, setIsRevealing] = useState(isNew);
  useOnFocus(blockHardwareBack);

  const leave = () => (isNew ? navigate(ROUTES.HOME) : goBack());
  const title = t('HomeScreen.NftEvolution.NftEvolutionSuccess.title', { rank });
  return (
    <Page style={{ backgroundColor: color }}>
      <NavigationBar
        backIcon="close"
        onBack={leave}
        isOneColor
        fillColor={color}
        title={t(`HomeScreen.GamesBlock.games.${MYSTERY_GAMES.nftEvolution}.title`)}
        titleColor={WHITE}
      />
      {draft ? (
        <>
          <FadingScrollView contentContainerStyle={styles.content}>
            <BreedingAnimatedCards parents={[draft.parent1, draft.parent2]} />
            <BlockHeader
              type="emptyState"
              isOnlyWhite
              title={title}
              text={t('HomeScreen.NftEvolution.NftEvolutionSuccess.text', { rank })}
            />
            <BreedingStages result={<RankIcon slug={draft.rank} size={32} />} />
          </FadingScrollView>
          <ButtonsBottom
            safe
            isOneColor
            buttonType="outline"
            title={t(draft.editable ? 'general.BUTTONS.mintNewNft' : 'general.BUTTONS.continue')}
            onPress={() => {
              popToTop();
              navigate(ROUTES.NFT_EVOLUTION_MINT_PET, { id });
            }}
            containerStyle={{ backgroundColor: color }}
          >
            <Button
              type="text"
              title={t('general.BUTTONS.continueLater')}
              textStyles={{ color: WHITE }}
              containerStyle={{ alignSelf: 'center' }}
              debouncedPress
              onPress={leave}
            />
          </ButtonsBottom>
          <PrizeReveal isVisible={isRevealing} onClose={() => setIsRevealing(false)} holdings={drafts()} label={title}>
            <RankIcon slug={draft.rank} size={150} />
          </PrizeReveal>
        </>
      ) : isFailed ? (
        <LoadFailed fullPage onRetry={reload} />
      ) : (
        <LoadingComponent containerStyles={styles.loading} textStyle={{ color: WHITE }} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: verticalScale(24),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(32),
  },
  loading: { flex: 1 },
});
