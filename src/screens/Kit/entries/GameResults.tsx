/*
 * Shows the result screen of a game for an outcome picked from a row of buttons. The chosen pair
 * of game type and status decides the retry handler, the extra ticket button and whether a player
 * row appears.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { GameResult } from '@/components/games/GameResult/GameResult';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

/**
 * Statuses must be unique here, because the result is keyed by status: a new one remounts it,
 * while two entries sharing a status would reuse the mounted result.
 */
const OUTCOMES = [
  ['LuckyStrike', 'Won'],
  ['LuckyStrike', 'Lost'],
  ['MysteriousLikes', 'Draw'],
  ['NftRoyale', 'WaitingForOpponent'],
  ['Tokenteller', 'Refund'],
] as const;

export default function GameResults() {
  const { getDeclination } = useTexts();
  // The pair is stored whole, so type and status change together. The explicit type is needed,
  // since inference from OUTCOMES[0] would accept that first pair alone.
  const [[type, status], setOutcome] = useState<(typeof OUTCOMES)[number]>(OUTCOMES[0]);
  return (
    <>
      <Sample name="outcomes" row>
        {OUTCOMES.map(outcome => (
          <Button key={outcome.join(' ')} size="md" title={outcome[1]} onPress={() => setOutcome(outcome)} />
        ))}
      </Sample>
      <View style={{ height: 700, marginHorizontal: -20 }}>
        <GameResult
          key={status}
          type={type}
          status={status}
          prizeWei="12500000000000000000"
          onRetry={status === 'Lost' ? () => {} : undefined}
          coverComponent={
            type === 'LuckyStrike' && (
              <Button
                type="outline"
                size="md"
                isOneColor
                title={`3 ${getDeclination(3, 'Ticket')}`}
                containerStyle={{ alignSelf: 'center', marginBottom: 16 }}
              />
            )
          }
        >
          {status !== 'WaitingForOpponent' && (
            <GameRow player={{ name: 'Miso' }} text={status} amountWei="12500000000000000000" status={status} />
          )}
        </GameResult>
      </View>
    </>
  );
}
