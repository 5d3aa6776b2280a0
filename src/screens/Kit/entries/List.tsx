import { useState } from 'react';
import { View } from 'react-native';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { EnergyBlock } from '@/components/controls/EnergyBlock/EnergyBlock';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { List } from '@/components/lists/List/List';
import { ListFilter } from '@/components/lists/ListFilter/ListFilter';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { wait } from '@/utils/delays';
import { Sample } from '../Sample';

const ENTRIES = ['Top Up', 'Выплата за победу в игре против случайного соперника', 'Withdraw'].map((title, index) => ({
  id: String(index),
  title,
  time: `0${index + 1} Dec, 10:30 am`,
}));
const COIN = <CoinIcon slug="ZLV" size={40} />;

const STATES = {
  rows: {},
  first: { items: undefined },
  filter: { isFiltering: true },
  empty: { items: [] },
  failed: { isFailed: true },
  more: { isLoadingMore: true },
  moreFailed: { isMoreFailed: true },
};
type State = keyof typeof STATES;
const CHOICES = (Object.keys(STATES) as State[]).map(key => ({ key, label: key }));

/** A list in the state that its own filter chooses, and the rows of a history. */
export default function Lists() {
  const [state, setState] = useState<State>('rows');
  const [isRefreshing, setIsRefreshing] = useState(false);
  const source = {
    items: ENTRIES,
    isFiltering: false,
    isFailed: false,
    isRefreshing,
    canLoadMore: true,
    reload: () => setState('rows'),
    loadMore: () => setState('rows'),
    async refresh() {
      setIsRefreshing(true);
      await wait(2000);
      setIsRefreshing(false);
    },
    ...STATES[state],
  };
  return (
    <>
      <View style={{ height: 480 }}>
        <List
          source={source}
          renderItem={({ item }) => (
            <HistoryRow picture={COIN} title={item.title} time={item.time}>
              <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">+12.5</TypoText>
            </HistoryRow>
          )}
          HeaderComponent={
            <ListFilter
              heading="Transaction History"
              data={CHOICES}
              selectedItem={state}
              onSelect={setState}
              titleText="State"
            />
          }
          EmptyComponent={<EmptyList withAnimation="cry" emptyTitle="No Games Yet" emptyText="Play one" />}
        />
      </View>
      <Sample name="history rows">
        <HistoryRow picture={COIN} status="PENDING" title="Withdraw" time="24 Dec, 08:00 am" onPress={() => {}}>
          <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">-1.2K</TypoText>
        </HistoryRow>
        <HistoryRow picture={COIN} status="FAILED" title={ENTRIES[1]!.title} time="24 Dec" isFramed onPress={() => {}}>
          <EnergyBlock energy="12 / 50" iconRight />
        </HistoryRow>
      </Sample>
      <Sample name="a block that failed">
        <LoadFailed isSmall />
      </Sample>
    </>
  );
}
