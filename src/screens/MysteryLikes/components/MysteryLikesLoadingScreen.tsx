import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { Page } from '@/components/frame/Page/Page';
import { EmptyStateTextAnimated } from '@/components/games/GameLoading/EmptyStateTextAnimated';
import { useTexts } from '@/i18n/useTexts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale } from '@/theme/scaling';

const { color } = gameOf('MysteriousLikes');

/** What the player reads before the first picture and after the last. */
export function MysteryLikesLoadingScreen({ type }: { type: 'prepare' | 'complete' }) {
  const { t } = useTexts();
  const text = `HomeScreen.MysteryLikes.MysteryLikesLoadingScreen.${type}` as const;
  return (
    <Page style={{ backgroundColor: color }}>
      <FadingScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20) }}>
        <EmptyStateTextAnimated
          isLoading
          animationName="joinGame"
          staticTitle={t(`${text}.title`)}
          loadingTitle="..."
          text={t(`${text}.text`)}
          backgroundColor={color}
        />
      </FadingScrollView>
    </Page>
  );
}
