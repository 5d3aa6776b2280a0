import { StyleSheet, View } from 'react-native';
import { GET_QUANTUM_SPIN_GAMES_HISTORY } from '@/api/documents/rounds';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { GamePage } from '@/components/games/GamePage/GamePage';
import { GamesHistory } from '@/components/games/GamesHistory/GamesHistory';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { PAGE_SIZE, usePagedList } from '@/providers/loaders/usePagedList';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { Coin } from '@/utils/coins';
import { QuantumSpinHeader } from './components/QuantumSpinHeader';

/** What the player has won. */
export function QuantumSpinHistoryScreen() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const history = usePagedList(
    GET_QUANTUM_SPIN_GAMES_HISTORY,
    { paginationInput: { limit: PAGE_SIZE } },
    data => data.quantumSpinGameHistory,
    { isActive: useIsInFront() },
  );
  const badge = [styles.badge, { backgroundColor: themePalettes[theme].surfaceDecorativeGrayMinimal }];
  return (
    <GamePage header={<QuantumSpinHeader current="history" />}>
      <GamesHistory
        source={history}
        disabled={history.isRefreshing}
        describe={({ zlvAmountWei, date }) => ({
          picture: (
            <View style={badge}>
              <CoinIcon slug={Coin.vzlv} size={24} />
            </View>
          ),
          title: Coin.vzlv,
          amountWei: zlvAmountWei,
          date,
        })}
        open={data => () => navigate(ROUTES.QUANTUM_SPIN_GAME_HISTORY, { data })}
        empty={{
          emptyTitle: t('HomeScreen.QuantumSpin.QuantumSpinHistory.title'),
          emptyText: t('HomeScreen.QuantumSpin.QuantumSpinHistory.text'),
        }}
      />
    </GamePage>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40, borderRadius: 20 },
});
