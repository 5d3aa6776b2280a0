import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectorItem } from '@/components/controls/Selector/Selector';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import type { SheetHeight } from '@/components/dialogs/ModalBottom/heights';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { verticalScale } from '@/theme/scaling';

export type Choice<Key extends string = string> = { key: Key; label: string };

type Props<Key extends string> = {
  isVisible: boolean;
  onClose: () => void;
  titleText: string;
  modalHeight: SheetHeight;
  data: readonly Choice<Key>[];
  selectedItem: string;
  /** Called with every choice, also with the one in force. */
  onSelect: (key: Key) => void;
  /** The mark of a choice, by its key. */
  Picture?: ComponentType<{ slug: string; size: number }>;
};

/** Offers several things, of which the player takes one. */
export function SelectionSheet<Key extends string>({
  isVisible,
  onClose,
  titleText,
  modalHeight,
  data,
  selectedItem,
  onSelect,
  Picture,
}: Props<Key>) {
  return (
    <ModalBottom isVisible={isVisible} onClose={onClose} titleText={titleText} modalHeight={modalHeight}>
      <View role="radiogroup" aria-label={titleText} style={styles.options}>
        {data.map(({ key, label }) => (
          <SelectorItem key={key} isSelected={key === selectedItem} handleSelect={() => onSelect(key)}>
            {Picture && <Picture slug={key} size={32} />}
            <TypoText type="SUBHEAD_BIG_BOLD">{label}</TypoText>
          </SelectorItem>
        ))}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ options: { gap: verticalScale(16) } });
