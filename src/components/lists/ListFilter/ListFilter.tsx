import { StyleSheet, View } from 'react-native';
import { Selector, SelectorItem } from '@/components/controls/Selector/Selector';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { verticalScale } from '@/theme/scaling';

type Props<Key extends string> = {
  data: readonly { key: Key; label: string }[];
  selectedItem: Key;
  /** Called with every choice, also with the one in force. */
  onSelect: (key: Key) => void;
  titleText?: string;
};

/** Shows how a list is sorted or filtered, and opens the other ways. */
export function ListFilter<Key extends string>({ data, selectedItem, onSelect, titleText }: Props<Key>) {
  const { isVisible, open, close } = useVisibleHook();
  return (
    <View style={styles.filter}>
      <Selector text={data.find(({ key }) => key === selectedItem)?.label} maxWidth={100} onPress={open}>
        <ModalBottom isVisible={isVisible} onClose={close} titleText={titleText} modalHeight={550}>
          <View role="radiogroup" aria-label={titleText} style={styles.options}>
            {data.map(({ key, label }) => (
              <SelectorItem
                key={key}
                text={label}
                isSelected={key === selectedItem}
                handleSelect={() => {
                  onSelect(key);
                  close();
                }}
              />
            ))}
          </View>
        </ModalBottom>
      </Selector>
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { marginLeft: 'auto' }, // at the end of a row, and without a height of its own in a column
  options: { gap: verticalScale(16) },
});
