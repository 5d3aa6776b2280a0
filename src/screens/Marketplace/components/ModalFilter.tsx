/*
 * Edits a draft of the offers filter in a bottom sheet and writes it back when the player applies
 * it. Pressing a pill changes just the draft, so closing the sheet any other way leaves the filter
 * in force as it was. Clearing skips the draft and resets the filter directly. The three sections
 * share one height state, to which each adds its own height while open. The rank pills come from
 * counts that are requested while the sheet is visible.
 */
import { useState } from 'react';
import { GET_MARKETPLACE_COUNTS_FOR_RANKS } from '@/api/documents/market';
import { MARKETPLACE_ORDERS_SORT_OPTION, MARKETPLACE_PET_TYPE } from '@/api/enums';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { statisticsFormatter } from '@/utils/numbers';
import type { OrdersFilter } from '../useMarketplaceFilteredActiveOrders';
import { Dropdown } from './Dropdown';
import { DropdownItem } from './DropdownItem';

const { AISystem, FromPhoto, Alive, Dead } = MARKETPLACE_PET_TYPE;
/**
 * The order here is the order of the pills on screen.
 */
const TYPE_OF_NFT = [AISystem, FromPhoto, Alive, Dead];
const { FromHighestPrice, FromLowestPrice, RecentlyListed, EndingSoon } = MARKETPLACE_ORDERS_SORT_OPTION;
const SORTED_BY = [FromHighestPrice, FromLowestPrice, RecentlyListed, EndingSoon];

/** With all sections closed. */
const HEIGHT = 550;

type Props = { isVisible: boolean; onClose: () => void; filter: OrdersFilter };

/** Which offers show, and in what order. */
export function ModalFilter({ isVisible, onClose, filter }: Props) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  // The base plus the heights of the open sections: with two open at 180 and 120, the sheet is 550
  // + 180 + 120 = 850.
  const [height, setHeight] = useState(HEIGHT);
  const [chosen, setChosen] = useState<Pick<OrdersFilter, 'typeOfNft' | 'selectedRanks' | 'sortedBy'>>(filter);
  const { typeOfNft, sortedBy } = chosen;
  // No ranks may arrive as null; an empty array lets the code below test and extend the list
  // without a check.
  const ranks = chosen.selectedRanks ?? [];
  const counts = useRecord(
    GET_MARKETPLACE_COUNTS_FOR_RANKS,
    {},
    { isActive: isVisible, onError: failure => errorsHandler(failure, true) },
  );

  // Each opening begins with what is in force.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Setting state during render makes React render again at once, before the old draft is shown.
  // The condition is vital: without it each render would trigger the next without end. It holds
  // for closing as well, so an abandoned draft is dropped then too.
  if (wasVisible !== isVisible) {
    setWasVisible(isVisible);
    setChosen(filter);
  }

  // A pressed pill that is already chosen goes back to null, otherwise it replaces the former
  // choice. Ranks add up instead: with A and B chosen, pressing B leaves A, and pressing C gives
  // A, B, C. `shouldBeOpened` looks at the filter in force, not the draft, so picking a pill
  // doesn't affect which sections start open.
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={onClose}
      titleText={t('MarketPlace.MarketPlaceSearch.modalTitle')}
      modalHeight={height}
      foot={
        <ButtonsBottom
          safe
          title={t('general.BUTTONS.apply')}
          onPress={() => {
            // An empty list is turned back into null, the form in which the filter says that no
            // rank is chosen. An empty array is truthy and would make the rank section start open.
            filter.onApplyFilterPress(typeOfNft, ranks.length ? ranks : null, sortedBy);
            onClose();
          }}
        >
          <Button
            type="outline"
            title={t('general.BUTTONS.clear')}
            onPress={() => {
              filter.onClearPress();
              onClose();
            }}
          />
        </ButtonsBottom>
      }
    >
      <Dropdown
        title={t('general.KEYS.typeOfNft')}
        setModalHeight={setHeight}
        shouldBeOpened={Boolean(filter.typeOfNft)}
      >
        {TYPE_OF_NFT.map(type => (
          <DropdownItem
            key={type}
            title={t(`MarketPlace.MarketPlaceSearch.typeSection.${type}`)}
            isSelected={type === typeOfNft}
            onPress={() => setChosen({ ...chosen, typeOfNft: type === typeOfNft ? null : type })}
          />
        ))}
      </Dropdown>
      <Dropdown
        title={t('general.KEYS.rank')}
        setModalHeight={setHeight}
        loading={counts.isLoading}
        shouldBeOpened={Boolean(filter.selectedRanks)}
      >
        {counts.data?.marketplaceCountsForRanks.toReversed().map(({ rank, count }) => (
          <DropdownItem
            key={rank}
            title={rankTitle(rank)}
            additionalTitle={` (${statisticsFormatter(count)})`}
            isSelected={ranks.includes(rank)}
            onPress={() =>
              setChosen({
                ...chosen,
                selectedRanks: ranks.includes(rank) ? ranks.filter(other => other !== rank) : [...ranks, rank],
              })
            }
          />
        ))}
      </Dropdown>
      <Dropdown title={t('general.KEYS.sortedBy')} setModalHeight={setHeight} shouldBeOpened={Boolean(filter.sortedBy)}>
        {SORTED_BY.map(sort => (
          <DropdownItem
            key={sort}
            title={t(`MarketPlace.MarketPlaceSearch.sortBySection.${sort}`)}
            isSelected={sort === sortedBy}
            onPress={() => setChosen({ ...chosen, sortedBy: sort === sortedBy ? null : sort })}
          />
        ))}
      </Dropdown>
    </ModalBottom>
  );
}
