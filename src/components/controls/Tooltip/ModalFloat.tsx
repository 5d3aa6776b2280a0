import { Pressable, StyleSheet } from 'react-native';
import { Layer } from '@/components/controls/Layer/Layer';
import type { FloatProps } from './Float';

/** Lets its content float above everything, until a press anywhere. */
export function ModalFloat({ onClose, children }: FloatProps) {
  return (
    <Layer isClosing={false} aboveAll onRequestClose={onClose}>
      <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
      {children}
    </Layer>
  );
}
