import { StyleSheet, View } from 'react-native';
import { GET_QUANTUM_SPIN_LAST_GAMES } from '@/api/documents/rounds';
import { Button } from '@/components/controls/Button/Button';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useRecord } from '@/providers/loaders/useRecord';
import { verticalScale } from '@/theme/scaling';
import { QuantumSpinProbablyFairHistoryItem } from './QuantumSpinProbablyFairHistoryItem';

/** The first of the latest rounds, whoever has played them. Without them the page says enough. */
export function LatestRounds() {
  const { t } = useTexts();
  const { push } = useNavigation();
  const { data } = useRecord(GET_QUANTUM_SPIN_LAST_GAMES, {}, { fetchPolicy: 'cache-and-network' });
  const history = data?.quantumSpinGamesLastGames;
  if (!history?.length) return null;
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <TypoText role="heading" type="HEADING_H6">
          {t('general.KEYS.gamesHistory')}
        </TypoText>
        <Button
          type="text"
          size="md"
          title={t('general.BUTTONS.viewAll')}
          debouncedPress
          onPress={() => push(ROUTES.QUANTUM_SPIN_PROBABLY_FAIR_HISTORY, { history })}
        />
      </View>
      {history.slice(0, 3).map(item => (
        <QuantumSpinProbablyFairHistoryItem key={item.id} item={item} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: verticalScale(12) },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
