import { StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { List } from '@/components/lists/List/List';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';
import { HistoryCard } from './components/HistoryCard';
import { useTaskHistory } from './useTaskHistory';

/** The energy tasks that are over, and what they brought. */
export function PlayTasksHistoryScreen() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const history = useTaskHistory();
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" navigationWidget="TASKS" currentNavigation="HISTORY" />
      <List
        source={history}
        textLoading={t('pullToRefresh.reloadTasks.text')}
        HeaderComponent={
          history.items?.length ? (
            <BlockHeader
              title={t('playTasksHistory.title')}
              text={t('playTasksHistory.info')}
              containerStyle={styles.header}
            />
          ) : null
        }
        renderItem={({ item }) => <HistoryCard item={item} />}
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t('playTasksHistory.emptyState.title')}
            emptyText={t('playTasksHistory.emptyState.text')}
            emptyButtonText={t('playTasksHistory.emptyState.button')}
            onPressButton={() => navigate(ROUTES.PLAY_TASKS_ACTIVE)}
          />
        }
        contentContainerStyle={styles.content}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  header: { paddingVertical: verticalScale(16) },
  content: { paddingHorizontal: scale(20) },
});
