/*
 * Holds the search field, the button that opens the filter sheet, and a row of chips for the
 * filters in force. The typed text lives here until it is submitted; the filter itself belongs to
 * the parent and is changed through its methods. The chips are derived from that filter on each
 * render, so they follow it without state of their own. The badge on the button counts them.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { MARKETPLACE_TAGS_TYPES } from '@/api/enums';
import { Button } from '@/components/controls/Button/Button';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { REGEX_PATTERNS } from '@/utils/regexPatterns';
import type { OrdersFilter } from '../useMarketplaceFilteredActiveOrders';
import { FilterItem } from './FilterItem';
import { MarketPlaceSearchField } from './MarketPlaceSearchField';
import { ModalFilter } from './ModalFilter';

const { MARKETPLACE_PET_TYPE, MARKETPLACE_ORDERS_SORT_OPTION, MARKETPLACE_RANKS } = MARKETPLACE_TAGS_TYPES;

/** Finds offers by a word, and narrows them down; what is in force shows as chips that take it back. */
export function MarketPlaceSearchBlock({ filter }: { filter: OrdersFilter }) {
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const styles = useThemedStyles(createStyles);
  const sheet = useVisibleHook();
  const [text, setText] = useState('');
  const { typeOfNft, sortedBy, selectedRanks } = filter;

  // Checks the whole new text, not just the added character; if it doesn't match, the field keeps
  // its former value. The cross also comes through here with an empty string, so the pattern must
  // accept one or clearing would do nothing. Emptying the field drops the keyword at once, while
  // other text waits for submit.
  const type = (typed: string) => {
    if (!REGEX_PATTERNS.verifyMarketplaceSearch.regex.test(typed)) return;
    setText(typed);
    if (typed === '') filter.clearSearchKeyword();
  };

  // Order is type, sorting, then ranks. A type, no sorting and two ranks give three tags, as the
  // final filter removes the null entry. `id` says which kind of filter a tag belongs to and `key`
  // which value, so clearing one rank can leave the others alone.
  const tags = [
    typeOfNft && {
      id: MARKETPLACE_PET_TYPE,
      key: typeOfNft,
      title: t(`MarketPlace.MarketPlaceSearch.typeSection.${typeOfNft}`),
    },
    sortedBy && {
      id: MARKETPLACE_ORDERS_SORT_OPTION,
      key: sortedBy,
      title: t(`MarketPlace.MarketPlaceSearch.sortBySection.${sortedBy}`),
    },
    ...(selectedRanks ?? []).map(slug => ({ id: MARKETPLACE_RANKS, key: slug, title: rankTitle(slug) })),
  ].filter(tag => !!tag);

  // The button's label carries the count: with three tags it reads the title and 3, while with
  // none the empty part is joined and trimmed away. The badge is hidden from screen readers
  // because the label already says it.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <MarketPlaceSearchField
          value={text}
          onChangeText={type}
          onClearPress={() => type('')}
          onSubmitEditing={() => filter.searchByKeyword(text)}
        />
        <View>
          <Button
            type="outline"
            size="md"
            iconName="filter"
            iconSize={20}
            aria-label={[t('MarketPlace.MarketPlaceSearch.modalTitle'), tags.length || ''].join(' ').trim()}
            onPress={sheet.open}
          />
          {tags.length > 0 && (
            <View aria-hidden style={styles.badge}>
              <Text style={styles.count}>{tags.length}</Text>
            </View>
          )}
        </View>
      </View>
      {tags.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
          {tags.map(tag => (
            <FilterItem key={tag.id + tag.key} title={tag.title} onPress={() => filter.onTagClearPress(tag)} />
          ))}
        </ScrollView>
      )}
      <ModalFilter isVisible={sheet.isVisible} onClose={sheet.close} filter={filter} />
    </View>
  );
}

/**
 * With a minimum width of 20, a height of 20 and a radius of 10, the badge is a circle for one
 * digit and widens into a pill for longer counts.
 */
const createStyles = (theme: ThemeName) => {
  const { notificationBackground, text } = themePalettes[theme];
  return StyleSheet.create({
    block: { gap: verticalScale(12) },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
    badge: {
      position: 'absolute',
      top: -6,
      right: -6,
      minWidth: 20,
      height: 20,
      paddingHorizontal: 4,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: notificationBackground,
      pointerEvents: 'none',
    },
    count: { ...font({ size: 11, height: 14, weight: '700' }), color: text.onDark },
    tags: { gap: scale(8) },
  });
};
