/*
 * Shows a game history that can be switched between four sample games and an empty list. The list
 * gets a ready-made source, a describe function that turns a game into a row, and an open function
 * that imitates a slow request.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { GamesHistory } from '@/components/games/GamesHistory/GamesHistory';
import { useTexts } from '@/i18n/useTexts';
import { wait } from '@/utils/delays';
import { Sample } from '../Sample';

/**
 * Only the first two have an opponent. describe tests for that key: games with it show the
 * player's name, the rest a status title and a pending icon.
 */
const GAMES = [
  { id: '1', status: 'Won', opponent: 'Miso' },
  { id: '2', status: 'Lost', opponent: 'Bao' },
  { id: '3', status: 'WaitingForOpponent' },
  { id: '4', status: 'Refund' },
] as const;

export default function GamesHistories() {
  const { t } = useTexts();
  const [isEmpty, setIsEmpty] = useState(false);
  // Stands for both reload and refresh, which therefore resolve without changing the items.
  const idle = async () => {};
  return (
    <>
      <Sample name="a history">
        <Button size="md" title="Empty" onPress={() => setIsEmpty(!isEmpty)} />
      </Sample>
      <View style={{ height: 640, marginHorizontal: -20 }}>
        <GamesHistory
          source={{ items: isEmpty ? [] : GAMES, isFailed: false, isRefreshing: false, reload: idle, refresh: idle }}
          describe={game => ({
            ...('opponent' in game
              ? { player: { name: game.opponent } }
              : {
                  title: t(`HomeScreen.GameHistoryScreen.status.${game.status}`),
                  picture: <StatusIcon slug="PENDING" />,
                }),
            status: game.status,
            amountWei: '12345600000000000000',
            date: '2026-12-24T10:30:00Z',
            isClosed: game.status === 'Refund',
          })}
          open={async ({ status }) => {
            // The one-second delay keeps the open call pending long enough to be seen.
            await wait(1000);
            // The lost game rejects after the delay, so the failure path can be tried; the others
            // resolve with undefined.
            if (status === 'Lost') throw new Error('No connection');
            return undefined;
          }}
          empty={{ emptyButtonText: t('general.BUTTONS.createNewGame'), onPressButton: () => {} }}
        />
      </View>
    </>
  );
}
