import type { ReactNode } from 'react';
import type { AnimationName } from '@/components/controls/Animation/animations';
import { FadingScrollView } from '@/components/controls/FadingScrollView/FadingScrollView';
import { Page } from '@/components/frame/Page/Page';
import { type GameId, gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale } from '@/theme/scaling';
import { EmptyStateTextAnimated } from './EmptyStateTextAnimated';

type Props = { type: GameId; animationName: AnimationName; title: string; text: string; children?: ReactNode };

/** What a player reads before a game begins, and while its result is being found out. */
export function GameLoadingScreen({ type, animationName, title, text, children }: Props) {
  const { color } = gameOf(type);
  return (
    <Page style={{ backgroundColor: color }}>
      <FadingScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20) }}>
        <EmptyStateTextAnimated
          isLoading
          animationName={animationName}
          staticTitle={title}
          loadingTitle="..."
          text={text}
          backgroundColor={color}
        />
        {children}
      </FadingScrollView>
    </Page>
  );
}
