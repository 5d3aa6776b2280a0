import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { type ACTIVE_ORDER_LIST, activeOrderFilterConfig, type ValueOf } from '@/api/enums';
import { EmptyList } from '@/components/controls/EmptyList/EmptyList';
import { GameRow } from '@/components/games/GameRow/GameRow';
import { List } from '@/components/lists/List/List';
import { ListFilter } from '@/components/lists/ListFilter/ListFilter';
import { useNavigation } from '@/hooks/useNavigation';
import { useDateFromNow } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { PAGE_SIZE, usePagedList } from '@/providers/loaders/usePagedList';
import { useRecord } from '@/providers/loaders/useRecord';
import { scale, verticalScale } from '@/theme/scaling';
import type { Duel, Offer } from './duel';
import { DuelPage } from './DuelPage';
import { GamesFeatures } from './GamesFeatures';
import { JoinSheet } from './JoinSheet';
import { useDuelRules } from './useDuelRules';
import { usePreviousGame } from './usePreviousGame';

type Order = ValueOf<typeof ACTIVE_ORDER_LIST>;

/** The games that wait for an opponent, and the way to one of one's own. */
export function DuelLobby({ duel }: { duel: Duel }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { isSmallLayout } = useDimensions();
  const isActive = useIsFocused();
  const [order, setOrder] = useState<Order>(activeOrderFilterConfig.defaultFilter);
  const paginationInput = { limit: PAGE_SIZE, order };
  const offers = usePagedList(duel.offers.query, { paginationInput }, duel.offers.read, { isActive });
  const { rules, refresh } = useDuelRules(duel, { isActive });
  const balance = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false });
  const { isAsking, unlessPlaying, renderPreviousGameModal } = usePreviousGame(duel);
  /** Each press opens a sheet of its own. */
  const [chosen, setChosen] = useState<{ offer: Offer; press: number }>();

  const create = () => unlessPlaying(() => navigate(duel.routes.offer));
  const choose = (offer: Offer) =>
    unlessPlaying(() => setChosen(former => ({ offer, press: (former?.press ?? 0) + 1 })));

  return (
    <DuelPage duel={duel} current="main" onCreate={create}>
      <List
        source={offers}
        textLoading={t('pullToRefresh.loading')}
        onRefresh={() => {
          void refresh();
          void balance.reload();
        }}
        HeaderComponent={
          offers.items?.length ? (
            <>
              <GamesFeatures rules={rules} onLight customStyle={{ marginHorizontal: scale(20) }} />
              <ListFilter
                heading={t('HomeScreen.ActiveOrdersFilters.title')}
                titleText={t('HomeScreen.ActiveOrdersFilters.modalTitle')}
                data={activeOrderFilterConfig.filters.map(key => ({
                  key,
                  label: t(`HomeScreen.ActiveOrdersFilters.${key}`),
                }))}
                selectedItem={order}
                maxWidth={140}
                onSelect={setOrder}
              />
            </>
          ) : null
        }
        renderItem={({ item }) => <OfferRow duel={duel} offer={item} onPress={() => choose(item)} />}
        EmptyComponent={
          <EmptyList
            withAnimation="cry"
            emptyTitle={t('HomeScreen.VacantRoomsEmpty.title')}
            emptyText={t('HomeScreen.VacantRoomsEmpty.text')}
            emptyButtonText={t('general.BUTTONS.createNewGame')}
            onPressButton={create}
            loading={isAsking}
            containerStyle={{ marginTop: verticalScale(isSmallLayout ? 36 : 56) }}
          />
        }
        shouldUseEmptyComponentInFooter
      />
      {renderPreviousGameModal()}
      {chosen && <JoinSheet key={chosen.press} duel={duel} offer={chosen.offer} onTaken={offers.reload} />}
    </DuelPage>
  );
}

function OfferRow({ duel, offer, onPress }: { duel: Duel; offer: Offer; onPress: () => void }) {
  return (
    <GameRow
      player={duel.creatorOf(offer)}
      text={useDateFromNow(offer.createdAt)}
      amountWei={offer.zlvAmountWei}
      onPress={onPress}
      containerStyle={{ marginHorizontal: scale(20), marginBottom: verticalScale(12) }}
    />
  );
}
