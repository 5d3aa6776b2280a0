import { StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesLoadMore } from '@/theme/styles';
import { Curtain } from './Curtain';
import { Rows } from './Rows';
import type { ListProps } from './types';

/** A mouse can't pull: the list only scrolls, and a button loads further pages. */
export function DesktopList<Item>({
  top,
  items,
  isSteady,
  renderItem,
  HeaderComponent,
  FooterComponent,
  EmptyComponent,
  shouldUseEmptyComponentInFooter = false,
  contentLoading = false,
  AwaitedComponent,
  loadMore = false,
  canLoadMore = false,
  onReachEnd,
  numOfColumns = 1,
  moveItemFromScreen = false,
  contentContainerStyle,
  coveredHeight,
}: ListProps<Item>) {
  const { t } = useTexts();
  const isEmpty = items.length === 0;
  return (
    <Rows
      items={items}
      isSteady={isSteady}
      renderItem={renderItem}
      numOfColumns={numOfColumns}
      columnWrapperStyle={styles.columns}
      showsVerticalScrollIndicator={false}
      style={{ scrollPaddingBottom: coveredHeight } as ViewStyle}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      header={
        <>
          {top}
          {HeaderComponent}
          {contentLoading && (AwaitedComponent ?? <LoadingComponent />)}
          {moveItemFromScreen && <Curtain />}
        </>
      }
      empty={contentLoading ? null : EmptyComponent}
      footer={
        <>
          {canLoadMore && !isEmpty && (
            <View style={loadMore && stylesLoadMore()}>
              {loadMore ? (
                <LoadingComponent />
              ) : (
                <Touchable onPress={onReachEnd} style={styles.loadMore}>
                  <TypoText type="SUBHEAD_BIG_BOLD" colorType="ACCENT">
                    {t('general.loadMore')}
                  </TypoText>
                </Touchable>
              )}
            </View>
          )}
          {isEmpty && shouldUseEmptyComponentInFooter ? null : FooterComponent}
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: verticalScale(16) },
  columns: { justifyContent: 'space-between', marginHorizontal: scale(20) },
  loadMore: { alignItems: 'center', paddingVertical: verticalScale(16) },
});
