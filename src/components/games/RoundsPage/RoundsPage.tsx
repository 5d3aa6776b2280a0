import { Fragment, type ReactNode } from 'react';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { GamePage } from '@/components/games/GamePage/GamePage';
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { GameTabs } from '@/components/games/GameTabs/GameTabs';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import type { GameId } from '@/providers/MysteryGamesProvider/games';
import { RoundsSheet } from './RoundsSheet';
import type { RoundChoice } from './useRoundChoice';

type Props<Round extends { id: string }> = {
  type: GameId;
  current: 'main' | 'history';
  /** Opens the sheet with the rounds. */
  button: string;
  choice: RoundChoice<Round>;
  /** The rounds in that sheet. */
  cards: ReactNode;
  /** The sheet for a chosen round. It opens by itself, and begins anew with each choice. None where another tab has it. */
  renderStake?: (round: Round) => ReactNode;
  children: ReactNode;
};

/** One of the two tabs of a game that is played in rounds. */
export function RoundsPage<Round extends { id: string }>({
  type,
  current,
  button,
  choice,
  cards,
  renderStake,
  children,
}: Props<Round>) {
  const { items, isFailed, isReloading, reload, chosen, sheet } = choice;
  return (
    <>
      <GamePage
        header={
          <>
            <GamesNavigation
              type={type}
              backIcon="close"
              buttonTitle={button}
              onPress={sheet.open}
              loading={isReloading}
            />
            <GameTabs type={type} current={current} />
          </>
        }
      >
        {children}
      </GamePage>
      <RoundsSheet type={type} sheet={sheet}>
        {items ? cards : isFailed ? <LoadFailed isSmall onRetry={reload} /> : <LoadingComponent />}
      </RoundsSheet>
      {chosen && <Fragment key={chosen.turn}>{renderStake?.(chosen.round)}</Fragment>}
    </>
  );
}
