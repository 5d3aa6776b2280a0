import type { ReactNode } from 'react';
import { GamePage } from '@/components/games/GamePage/GamePage';
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { GameTabs } from '@/components/games/GameTabs/GameTabs';
import { useTexts } from '@/i18n/useTexts';
import type { Duel } from './duel';

type Props = { duel: Duel; current: 'main' | 'history'; onCreate: () => void; children: ReactNode };

/** The lobby of a duel and its history stand side by side, under the same header. */
export function DuelPage({ duel, current, onCreate, children }: Props) {
  const { t } = useTexts();
  return (
    <GamePage
      header={
        <>
          <GamesNavigation
            type={duel.id}
            backIcon="close"
            buttonTitle={t('general.BUTTONS.createNewGame')}
            onPress={onCreate}
          />
          <GameTabs type={duel.id} current={current} />
        </>
      }
    >
      {children}
    </GamePage>
  );
}
