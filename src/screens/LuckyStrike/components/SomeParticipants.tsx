import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { LuckyStrikeParticipantItem, RoundStats, useParticipants } from './Participants';

const SHOWN = 10;

/** The first players of a round, for a page that tells more of it. */
export function SomeParticipants({ gameId }: { gameId: string }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const { round, items, isFailed, reload } = useParticipants(gameId);
  return (
    <View>
      <View style={styles.heading}>
        <TypoText role="heading" type="HEADING_H4" flex>
          {t('HomeScreen.LuckyStrike.keys.participants')}
        </TypoText>
        <Button
          type="text"
          size="md"
          title={t('general.BUTTONS.viewAll')}
          debouncedPress
          onPress={() => push(ROUTES.LUCKY_STRIKE_ALL_PARTICIPANTS, { id: gameId })}
        />
      </View>
      {round ? (
        <>
          <RoundStats round={round} />
          {items?.slice(0, SHOWN).map(item => (
            <LuckyStrikeParticipantItem key={item.id} item={item} prize={round.zlvAmountWei} />
          ))}
        </>
      ) : isFailed ? (
        <LoadFailed isSmall onRetry={reload} />
      ) : (
        <LoadingComponent />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ heading: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 } });
