import { View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import type { TokentellerGameHistory } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { GameResult } from '@/components/games/GameResult/GameResult';
import type { Outcome } from '@/components/games/GameResult/ResultHeader';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import { FigureRows } from './components/Figures';
import { shortPrice, usePositionText } from './positions';

/** How a round has ended for the player. */
export function TokenTellerGameHistoryScreen({ route }: ScreenProps<typeof ROUTES.TOKEN_TELLER_GAME_HISTORY>) {
  const { id, game, force } = route.params;
  const { navigate } = useNavigation();
  const isForeseen = game.winDirection === game.userDirection;
  return (
    <GameResult
      type={MYSTERY_GAMES.tokenteller}
      status={game.status as Outcome}
      prizeWei={game.userAffectedZlvAmountWei}
      force={force}
      onRetry={isForeseen ? undefined : () => navigate(ROUTES.TOKEN_TELLER_MAIN)}
    >
      <Details id={id} result={game} />
    </GameResult>
  );
}

function Details({ id, result }: { id: string; result: TokentellerGameHistory }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { push } = useNavigation();
  const positionText = usePositionText();
  const { beforePrice, afterPrice, zlvAmountWei, userCount, userDirection, userPredictZlvAmountWei } = result;
  const payout =
    result.winDirection === 'Up'
      ? { upPayout: `${result.upCoefficient}X` }
      : { downPayout: `${result.downCoefficient}X` };
  const card = stylesContainerWithBorderDefault(theme);
  return (
    <>
      <View style={card}>
        <FigureRows
          values={{
            zlvBefore: shortPrice(beforePrice),
            zlvAfter: shortPrice(afterPrice),
            totalPool: priceString(balanceFromWei(zlvAmountWei).valueShort, Coin.vzlv),
            participants: (
              <Button
                type="text"
                size="md"
                title={`${userCount} ${t('general.KEYS.users')}`}
                iconName={ICON_NAMES.ARROW_RIGHT_SECONDARY}
                iconSize={24}
                iconDirection="right"
                debouncedPress
                onPress={() => push(ROUTES.TOKEN_TELLER_ALL_PARTICIPANTS, { id })}
                containerStyle={{ alignSelf: 'flex-end' }}
              />
            ),
          }}
        />
      </View>
      <View style={card}>
        <FigureRows
          values={{
            prediction: positionText({
              predictedDirection: userDirection,
              predictedAmountWei: userPredictZlvAmountWei,
            }),
            ...(result.status !== 'Refund' && payout),
          }}
        />
      </View>
    </>
  );
}
