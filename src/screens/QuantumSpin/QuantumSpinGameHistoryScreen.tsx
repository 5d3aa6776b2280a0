import { ScrollView } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale } from '@/theme/scaling';
import { QuantumSpinPrizeInfo } from './components/QuantumSpinPrizeInfo';

/** One spin of the past. */
export function QuantumSpinGameHistoryScreen({ route }: ScreenProps<typeof ROUTES.QUANTUM_SPIN_GAME_HISTORY>) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <Page>
      <NavigationBar backIcon filled={false} title={t('HomeScreen.GamesNavigationBar.HISTORY')} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ padding: scale(20) }}>
        <QuantumSpinPrizeInfo data={route.params.data} withProvably />
      </ScrollView>
      <ButtonsBottom
        safe
        title={t('HomeScreen.QuantumSpin.QuantumSpinGameHistory.again')}
        onPress={() => navigate(ROUTES.QUANTUM_SPIN_MAIN)}
      />
    </Page>
  );
}
