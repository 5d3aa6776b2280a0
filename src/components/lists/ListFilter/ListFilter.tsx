import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Selector } from '@/components/controls/Selector/Selector';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { SheetHeight } from '@/components/dialogs/ModalBottom/heights';
import { type Choice, SelectionSheet } from '@/components/dialogs/SelectionSheet/SelectionSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { scale, verticalScale } from '@/theme/scaling';
import { SECTION } from '@/utils/headings';

type Props<Key extends string> = {
  data: readonly Choice<Key>[];
  selectedItem: Key;
  /** Called with every choice, also with the one in force. */
  onSelect: (key: Key) => void;
  /** Of the sheet with the choices. */
  titleText: string;
  modalHeight?: SheetHeight;
  /** Of the list: stands before the choice, in a line with the margins of a `HistoryRow`. */
  heading?: string;
  /** Cuts off what is longer of the choice. */
  maxWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Shows how a list is sorted or filtered, and opens the other ways. */
export function ListFilter<Key extends string>({
  data,
  selectedItem,
  onSelect,
  titleText,
  modalHeight = 550,
  heading,
  maxWidth = 100,
  containerStyle,
}: Props<Key>) {
  const { isVisible, open, close } = useVisibleHook();
  return (
    <View style={[heading ? styles.head : styles.filter, containerStyle]}>
      {heading && (
        <TypoText role="heading" {...SECTION} type="SUBHEAD_BIG_BOLD" additionalStyles={styles.heading}>
          {heading}
        </TypoText>
      )}
      <Selector text={data.find(({ key }) => key === selectedItem)?.label} maxWidth={maxWidth} onPress={open}>
        <SelectionSheet
          isVisible={isVisible}
          onClose={close}
          titleText={titleText}
          modalHeight={modalHeight}
          data={data}
          selectedItem={selectedItem}
          onSelect={key => {
            onSelect(key);
            close();
          }}
        />
      </Selector>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { marginLeft: 'auto' }, // at the end of a row, and without a height of its own in a column
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(12),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(12),
  },
  heading: { flex: 1 },
});
