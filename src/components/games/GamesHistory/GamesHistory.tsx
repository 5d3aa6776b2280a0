import { type ComponentProps, useRef, useState } from 'react';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { List } from '@/components/lists/List/List';
import { useNavigation } from '@/hooks/useNavigation';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { scale, verticalScale } from '@/theme/scaling';

type Row = Omit<ComponentProps<typeof GameRow>, 'text' | 'size' | 'onPress' | 'disabled' | 'containerStyle'> & {
  date: string;
  /** Leads nowhere. */
  isClosed?: boolean;
};
type Way = (() => void) | undefined;

type Props<Item> = Pick<ComponentProps<typeof List<Item>>, 'source' | 'onRefresh'> & {
  describe: (item: Item) => Row;
  /**
   * Where a row leads. What has to be asked first may fail, or take its time: the way is taken only by a player who still
   * waits for it.
   */
  open: (item: Item) => Way | Promise<Way>;
  disabled?: boolean;
  /** What an empty history says besides, or in place of its own words. */
  empty?: ComponentProps<typeof EmptyList>;
};

/**
 * The games that a player has played:
 *
 *     const history = usePagedList(GET_GAMES_HISTORY, { paginationInput: { limit: PAGE_SIZE } }, data => data.games);
 *     <GamesHistory
 *       source={history}
 *       describe={({ title, status, createdAt, zlvAmountWei }) => ({ … })}
 *       open={async ({ id }) => {
 *         const game = await fetchRecord(client, GET_GAME, { id });
 *         return () => navigate(ROUTES.GAME, { game });
 *       }}
 *     />
 */
export function GamesHistory<Item extends { id: string }>({
  source,
  onRefresh,
  describe,
  open,
  disabled = false,
  empty,
}: Props<Item>) {
  const { t } = useTexts();
  const { dateFormatter } = useDates();
  const { isSmallLayout } = useDimensions();
  const { isFocused } = useNavigation();
  const [isBusy, setIsBusy] = useState(false);
  const awaited = useRef<object>(undefined);

  const stopWaiting = () => {
    awaited.current = undefined;
    setIsBusy(false);
  };
  const press = async (item: Item) => {
    const way = open(item);
    if (!(way instanceof Promise)) return way?.();
    awaited.current = way;
    setIsBusy(true);
    const isAwaited = () => awaited.current === way && isFocused();
    const go = await way.catch(failure => errorsHandler(failure, isAwaited()));
    if (isAwaited()) go?.();
    if (awaited.current === way) stopWaiting();
  };

  return (
    <>
      <ModalLoader isVisible={isBusy} setIsVisible={stopWaiting} />
      <List
        source={source}
        textLoading={t('pullToRefresh.loading')}
        onRefresh={onRefresh}
        HeaderComponent={
          <BlockHeader
            title={t('HomeScreen.GameHistoryScreen.title')}
            text={t('HomeScreen.GameHistoryScreen.text')}
            containerStyle={{ marginHorizontal: scale(20), marginBottom: verticalScale(8) }}
          />
        }
        renderItem={({ item }) => {
          const { date, isClosed, ...row } = describe(item);
          return (
            <GameRow
              {...row}
              size={40}
              text={dateFormatter(date)}
              disabled={disabled}
              onPress={isClosed ? undefined : () => press(item)}
              containerStyle={{ marginHorizontal: scale(20), marginTop: verticalScale(12) }}
            />
          );
        }}
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t('HomeScreen.EmptyGameHistory.title')}
            emptyText={t('HomeScreen.EmptyGameHistory.text')}
            containerStyle={{ marginTop: verticalScale(isSmallLayout ? 36 : 56) }}
            {...empty}
          />
        }
        shouldUseEmptyComponentInFooter
      />
    </>
  );
}
