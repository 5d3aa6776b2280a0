import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import type { SheetHeight } from '@/components/dialogs/ModalBottom/heights';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useIsInFront } from '@/hooks/useIsInFront';
import { scale, verticalScale } from '@/theme/scaling';

type Props = {
  isVisible: boolean;
  closeModal: () => void;
  modalHeight: SheetHeight;
  /** At the head of the sheet, where the title doesn't say it all. */
  heading?: string;
  picture: ReactNode;
  title: ReactNode;
  text: string;
  /** Under the text. */
  children?: ReactNode;
  /** Stays at the foot of the sheet. */
  buttons?: ReactNode;
};

/** A sheet that says one thing, with a picture. While another screen covers its own, it waits there. */
export function ExplanationSheet({
  isVisible,
  closeModal,
  modalHeight,
  heading,
  picture,
  title,
  text,
  children,
  buttons,
}: Props) {
  const isInFront = useIsInFront();
  return (
    <ModalBottom
      isVisible={isVisible && isInFront}
      onClose={closeModal}
      modalHeight={modalHeight}
      titleText={heading}
      label={heading ?? (typeof title === 'string' ? title : text)}
      foot={buttons}
    >
      <View style={styles.content}>
        <BlockHeader type="emptyState" emptyStateIcon={picture} titleComponent={title} text={text} />
        {children}
      </View>
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: verticalScale(16),
    paddingHorizontal: scale(20),
    paddingVertical: verticalScale(20),
  },
});
