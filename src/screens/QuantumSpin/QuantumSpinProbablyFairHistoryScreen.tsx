import { FlatList } from 'react-native';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { QuantumSpinProbablyFairHistoryItem } from './components/QuantumSpinProbablyFairHistoryItem';

type Props = ScreenProps<typeof ROUTES.QUANTUM_SPIN_PROBABLY_FAIR_HISTORY>;

/** All of the latest rounds. */
export function QuantumSpinProbablyFairHistoryScreen({ route }: Props) {
  const { t } = useTexts();
  return (
    <ModalPage title={t('general.KEYS.gamesHistory')}>
      <FlatList
        data={route.params.history}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <QuantumSpinProbablyFairHistoryItem item={item} />}
        renderScrollComponent={scroll => <PageScroll {...scroll} />}
        contentContainerStyle={{ gap: verticalScale(12), padding: scale(20) }}
      />
    </ModalPage>
  );
}
