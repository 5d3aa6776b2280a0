import Rounds from '@assets/scenes/lucky-strike-rounds.svg';
import { StyleSheet, View } from 'react-native';
import type { GET_LUCKY_STRIKE_GAMES_STATISTICS } from '@/api/documents/rounds';
import type { ResultOf } from '@/api/graphql';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { GamesStatsRow } from '@/components/games/GamesStatsInfoCard/GamesStatsInfoCard';
import { usePool } from '@/components/games/GamesStatsInfoCard/usePool';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { statisticsFormatter } from '@/utils/numbers';

type Statistics = ResultOf<typeof GET_LUCKY_STRIKE_GAMES_STATISTICS>['luckyStrikeGamesStatistic'];

/** Stands above a list of winners; with the figures of all rounds, it leads to the whole list. */
export function LuckyStrikeWinners({ statistics }: { statistics?: Statistics }) {
  const { t } = useTexts();
  const { push } = useNavigation();
  return (
    <View style={styles.block}>
      <BlockHeader
        title={t('HomeScreen.LuckyStrike.LuckyStrikeWinners.title')}
        text={t('HomeScreen.LuckyStrike.LuckyStrikeWinners.text')}
        titleContainerStyle={statistics && styles.heading}
        additionalComponent={
          statistics && (
            <Button
              type="text"
              size="md"
              title={t('general.BUTTONS.viewAll')}
              debouncedPress
              onPress={() => push(ROUTES.LUCKY_STRIKE_ALL_WINNERS)}
            />
          )
        }
      />
      {statistics && <LuckyStrikeFeatures {...statistics} />}
    </View>
  );
}

function LuckyStrikeFeatures({ totalZlvAmountWei, totalGamesCount }: Statistics) {
  const { t } = useTexts();
  const { icon, amount } = usePool(totalZlvAmountWei);
  return (
    <GamesStatsRow
      onLight
      cards={[
        { icon, amount, title: t('HomeScreen.GamesFeatures.turnover', { coin: Coin.vzlv }) },
        {
          icon: <Rounds width={32} height={32} />,
          amount: String(statisticsFormatter(totalGamesCount)),
          title: t('HomeScreen.GamesFeatures.totalSlots'),
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  block: { gap: verticalScale(16), marginHorizontal: scale(20) },
  heading: { flexDirection: 'row', justifyContent: 'space-between' },
});
