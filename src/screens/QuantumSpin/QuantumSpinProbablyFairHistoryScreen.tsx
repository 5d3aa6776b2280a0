import { FlatList } from 'react-native';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { QuantumSpinProbablyFairHistoryItem } from './components/QuantumSpinProbablyFairHistoryItem';

type Props = ScreenProps<typeof ROUTES.QUANTUM_SPIN_PROBABLY_FAIR_HISTORY>;

/** All of the latest rounds. */
export function QuantumSpinProbablyFairHistoryScreen({ route }: Props) {
  const { t } = useTexts();
  const { safeBottom } = useDimensions();
  return (
    <ModalPage title={t('general.KEYS.gamesHistory')}>
      <FlatList
        data={route.params.history}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <QuantumSpinProbablyFairHistoryItem item={item} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ gap: verticalScale(12), padding: scale(20), paddingBottom: safeBottom + scale(20) }}
      />
    </ModalPage>
  );
}
