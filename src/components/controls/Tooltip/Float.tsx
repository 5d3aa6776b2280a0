import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Layer } from '@/components/controls/Layer/Layer';

export type FloatProps = { onClose: () => void; children: ReactNode };

/** Lets its content float above everything, until a press anywhere. */
export function Float({ onClose, children }: FloatProps) {
  return (
    <Layer isClosing={false} aboveAll onRequestClose={onClose}>
      <Pressable aria-hidden onPress={onClose} style={StyleSheet.absoluteFill} />
      {children}
    </Layer>
  );
}
