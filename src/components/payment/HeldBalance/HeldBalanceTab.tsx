import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/controls/Divider/Divider';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { NavigationWallet, type WalletTab } from '@/components/frame/NavigationWallet/NavigationWallet';
import { Page } from '@/components/frame/Page/Page';
import { SafeAreaTabContent } from '@/components/frame/SafeAreaTabContent/SafeAreaTabContent';
import { List } from '@/components/lists/List/List';
import { ListFilter } from '@/components/lists/ListFilter/ListFilter';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ALL, useBalanceHistory, useHeldBalance } from '@/providers/HeldBalanceProvider/HeldBalanceProvider';
import { payouts } from '@/providers/HeldBalanceProvider/payouts';
import { scale, verticalScale } from '@/theme/scaling';
import { BalanceEntryRow } from './BalanceEntryRow';

type Props = {
  tab: WalletTab;
  /** The cards and the buttons. */
  children: ReactNode;
  /** The types of entries that the history can be narrowed to. */
  filters: { key: string; label: string }[];
  filterTitle: string;
  /** Somebody has asked for this one. */
  initialFilter?: string;
  pullText: string;
  /** Reloads what else the tab shows. */
  onRefresh?: () => unknown;
  /** Sheets and dialogs. */
  dialogs: ReactNode;
};

/** The wallet's tab of a balance that the server holds: what there is, what can be done with it, and what moved it. */
export function HeldBalanceTab({
  tab,
  children,
  filters,
  filterTitle,
  initialFilter = ALL,
  pullText,
  onRefresh,
  dialogs,
}: Props) {
  const { t } = useTexts();
  const { navigateToWalletSettings } = useNavigation();
  const { kind, payout, isRefreshing, filter, setFilter, refresh } = useHeldBalance();
  const history = useBalanceHistory();
  // The server doesn't name the entry of what waits: it's the last one of its kind.
  const payoutEntryId = payout && history.items?.find(({ type }) => type === payouts[kind].entryType)?.id;

  const begin = useEffectEvent(() => {
    if (filter === undefined) setFilter(initialFilter);
  });
  useEffect(() => begin(), []);

  return (
    <Page>
      <SafeAreaTabContent>
        <NavigationBar
          backIcon
          title={t('wallet.screenTitle')}
          settingsIcon
          onPressSettings={navigateToWalletSettings}
        />
        <NavigationWallet currentNavigation={tab} />
        <List
          source={{ ...history, refresh }}
          refreshing={isRefreshing}
          textLoading={pullText}
          onRefresh={onRefresh}
          HeaderComponent={
            <View style={styles.header}>
              {children}
              <Divider customStyles={styles.line} />
              <ListFilter
                heading={t('wallet.rewards.transactionHistoryText')}
                titleText={filterTitle}
                data={[{ key: ALL, label: t('wallet.rewards.filter.ALL') }, ...filters]}
                selectedItem={filter ?? ''}
                onSelect={setFilter}
              />
            </View>
          }
          renderItem={({ item }) => <BalanceEntryRow kind={kind} entry={item} isPending={item.id === payoutEntryId} />}
          EmptyComponent={
            <EmptyList
              withAnimation="cry"
              emptyTitle={t('wallet.rewards.empty.title')}
              emptyText={t('wallet.rewards.empty.text')}
            />
          }
        />
      </SafeAreaTabContent>
      {dialogs}
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { paddingTop: verticalScale(4) },
  line: { marginTop: verticalScale(20), marginHorizontal: scale(20) },
});
