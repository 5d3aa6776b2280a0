/*
 * Shows a list whose own filter chooses which condition it is in, followed by separate history
 * rows and a failed block. The chosen state selects an entry of STATES, which is laid over a
 * default source, and the list renders from the result. Reloading or loading more returns to the
 * plain rows, so a failure can be recovered from inside the list.
 */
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
import { useTexts } from '@/i18n/useTexts';
import { wait } from '@/utils/delays';
import { Sample } from '../Sample';

const KINDS = ['Deposit', 'Withdraw', 'MysteryLikesGameIndirectReferralBonus'] as const;
const TIME = '01 Dec, 10:30 am';
const COIN = <CoinIcon slug="ZLV" size={40} />;

/**
 * Each entry holds just the fields that differ from the default source. rows is empty and keeps
 * the defaults, while first sets items to undefined on purpose: a key that is present replaces the
 * default even when its value is undefined.
 */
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
/**
 * Object.keys is typed as string[], hence the cast back to State. The filter lists the states in
 * the order they are written above.
 */
const CHOICES = (Object.keys(STATES) as State[]).map(key => ({ key, label: key }));

/** A list in the state that its own filter chooses, and the rows of a history. */
export default function Lists() {
  const { t } = useTexts();
  // Three titles are made, but the list takes the first two; the third is used by the failed row
  // below, so KINDS must keep at least three entries.
  const titles = KINDS.map(kind => t(`wallet.gaming.transactionHistory.transactions.${kind}.title`));
  const [state, setState] = useState<State>('rows');
  // Kept apart from state, so a pull to refresh works in whichever condition is chosen and does
  // not leave it.
  const [isRefreshing, setIsRefreshing] = useState(false);
  // The spread of STATES[state] has to stay last. With failed chosen, isFailed false is overridden
  // by true, and the two items remain.
  const source = {
    items: titles.slice(0, 2),
    isFiltering: false,
    isFailed: false,
    isRefreshing,
    canLoadMore: true,
    reload: () => setState('rows'),
    loadMore: () => setState('rows'),
    // Holds the flag for two seconds, then clears it; the items do not change.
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
            <HistoryRow picture={COIN} title={item} time={TIME}>
              <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">+12.5</TypoText>
            </HistoryRow>
          )}
          HeaderComponent={
            <ListFilter
              heading={t('wallet.rewards.transactionHistoryText')}
              data={CHOICES}
              selectedItem={state}
              onSelect={setState}
              titleText={t('wallet.rewards.filter.title')}
            />
          }
          EmptyComponent={
            <EmptyList
              withAnimation="cry"
              emptyTitle={t('wallet.noTransactionYet')}
              emptyText={t('wallet.noTransactionYetInfo')}
            />
          }
        />
      </View>
      <Sample name="history rows" isCut>
        <HistoryRow picture={COIN} status="PENDING" title={titles[1]!} time={TIME} onPress={() => {}}>
          <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD">-1.2K</TypoText>
        </HistoryRow>
        <HistoryRow picture={COIN} status="FAILED" title={titles[2]!} time={TIME} isFramed onPress={() => {}}>
          <EnergyBlock energy="12 / 50" iconRight />
        </HistoryRow>
      </Sample>
      <Sample name="a block that failed">
        <LoadFailed isSmall />
      </Sample>
    </>
  );
}
