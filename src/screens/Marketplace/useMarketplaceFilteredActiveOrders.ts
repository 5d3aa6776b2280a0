import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { GET_MARKETPLACE_FILTERED_ACTIVE_ORDERS } from '@/api/documents/market';
import { MARKETPLACE_ORDERS_SORT_OPTION, type MARKETPLACE_PET_TYPE, type MARKETPLACE_TAGS_TYPES } from '@/api/enums';
import { usePagedList } from '@/providers/loaders/usePagedList';
import { useOnEndedPayment } from '@/providers/WalletProvider/endedPayments';

type PetType = keyof typeof MARKETPLACE_PET_TYPE;
type Sort = keyof typeof MARKETPLACE_ORDERS_SORT_OPTION;
type Tag = { id: keyof typeof MARKETPLACE_TAGS_TYPES; key: string };
export type OrdersFilter = ReturnType<typeof useOrdersFilter>;

const POLL = 60_000;
const paginationInput = { limit: 30 };
const NONE = { typeOfNft: null, selectedRanks: null, sortedBy: null };

function useOrdersFilter() {
  const [chosen, setChosen] = useState<{
    typeOfNft: PetType | null;
    /** Never an empty list. */
    selectedRanks: string[] | null;
    sortedBy: Sort | null;
  }>(NONE);
  const [searchKeyword, searchByKeyword] = useState<string | null>(null);

  return {
    ...chosen,
    searchKeyword,
    searchByKeyword,
    clearSearchKeyword: () => searchByKeyword(null),
    onApplyFilterPress: (typeOfNft: PetType | null, selectedRanks: string[] | null, sortedBy: Sort | null) =>
      setChosen({ typeOfNft, selectedRanks, sortedBy }),
    onClearPress: () => setChosen(NONE),
    onTagClearPress({ id, key }: Tag) {
      if (id === 'MARKETPLACE_PET_TYPE') setChosen({ ...chosen, typeOfNft: null });
      else if (id === 'MARKETPLACE_ORDERS_SORT_OPTION') setChosen({ ...chosen, sortedBy: null });
      else {
        const others = chosen.selectedRanks?.filter(rank => rank !== key);
        setChosen({ ...chosen, selectedRanks: others?.length ? others : null });
      }
    },
  };
}

/** All pets that are for sale, and what the player looks for among them. */
export function useMarketplaceFilteredActiveOrders() {
  const filter = useOrdersFilter();
  const { typeOfNft, selectedRanks, sortedBy, searchKeyword } = filter;
  const searchInput = {
    nftType: typeOfNft,
    rankIds: selectedRanks,
    searchKeyword,
    sort: sortedBy ?? MARKETPLACE_ORDERS_SORT_OPTION.RecentlyListed,
  };
  const orders = usePagedList(
    GET_MARKETPLACE_FILTERED_ACTIVE_ORDERS,
    { searchInput, paginationInput },
    data => data.marketplaceFilteredActiveOrders,
    { isActive: useIsFocused(), pollInterval: POLL },
  );
  useOnEndedPayment(orders.visit);
  return { filter, orders, isNotFound: Boolean(typeOfNft || selectedRanks || sortedBy || searchKeyword) };
}
