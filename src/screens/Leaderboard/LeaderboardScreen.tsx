import type { OperationVariables } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { StatisticsCard } from '@/components/controls/StatisticsCard/StatisticsCard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { SafeAreaCurvedTabContent } from '@/components/frame/SafeAreaCurvedTabContent/SafeAreaCurvedTabContent';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { List } from '@/components/lists/List/List';
import { ListFilter } from '@/components/lists/ListFilter/ListFilter';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useRecord } from '@/providers/loaders/useRecord';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { truncateEthAddress } from '@/utils/amounts';
import { statisticsFormatter } from '@/utils/numbers';
import { type Board, dailyTasks, type Interval, INTERVALS, pvpGames } from './boards';
import { OwnStanding } from './components/OwnStanding';
import { Place } from './components/Place';

export const LeaderboardDailyTasksScreen = () => <LeaderboardScreen {...dailyTasks} />;
export const LeaderboardPvpGamesScreen = () => <LeaderboardScreen {...pvpGames} />;

/** How the player does among the others. */
function LeaderboardScreen<Data, Variables extends OperationVariables>({
  route,
  query,
  variablesFor,
  describe,
  icon,
}: Board<Data, Variables>) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { user } = useUser();
  const [interval, setInterval] = useState<Interval>('Month');
  const leaderboard = useRecord(query, variablesFor(interval), { isActive: useIsFocused() });
  const { totals, own, best } = (leaderboard.data && describe(leaderboard.data, user)) || {};
  const hasStandings = Boolean(best?.length) && !leaderboard.isFiltering;

  return (
    <SafeAreaCurvedTabContent>
      <List
        source={leaderboard}
        items={best}
        textLoading={t('pullToRefresh.reloadStatistics')}
        HeaderComponent={
          <View style={styles.header}>
            <NavigationSwitcher
              items={[dailyTasks, pvpGames].map(({ route: id }) => ({ id, title: t(`Leaderboard.${id}.title`) }))}
              current={route}
              onSelect={id => navigate(id)}
              isWide
            />
            <BlockHeader title={t(`Leaderboard.${route}.title`)} text={t(`Leaderboard.${route}.text`)} />
            <ListFilter
              titleText={t('general.KEYS.sortedBy')}
              modalHeight="50%"
              data={INTERVALS.map(key => ({ key, label: t(`general.FILTERS.byDate.${key}`) }))}
              selectedItem={interval}
              onSelect={setInterval}
              maxWidth={200}
              containerStyle={styles.filter}
            />
            {hasStandings && own && <OwnStanding {...own} />}
            {hasStandings && (
              <View style={styles.totals}>
                {totals?.map(total => (
                  <StatisticsCard key={total.title} title={t(total.title)} amount={total.value} icon={total.icon(32)} />
                ))}
              </View>
            )}
          </View>
        }
        renderItem={({ item: { rank, name, userId, imageUrl, amount, isOwn } }) => (
          <HistoryRow
            isFramed
            isMarked={isOwn}
            picture={
              <View style={styles.player}>
                <Place rank={rank} />
                <OtherUserAvatar imageUrl={imageUrl} userId={userId} size={scale(40)} />
              </View>
            }
            title={truncateEthAddress(name)}
            containerStyle={styles.row}
          >
            <View style={styles.amount}>
              <TypoText type="SUBHEAD_SMALL_BOLD" colorType="WARNING">
                {statisticsFormatter(amount)}
              </TypoText>
              {icon()}
            </View>
          </HistoryRow>
        )}
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t(`Leaderboard.${route}.emptyList.title`)}
            emptyText={t(`Leaderboard.${route}.emptyList.text`)}
          />
        }
      />
    </SafeAreaCurvedTabContent>
  );
}

const styles = StyleSheet.create({
  header: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
  filter: { alignSelf: 'flex-start', marginLeft: 0 },
  totals: { flexDirection: 'row', justifyContent: 'space-between' },
  row: { marginHorizontal: scale(20), marginBottom: verticalScale(12) },
  player: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  amount: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
});
