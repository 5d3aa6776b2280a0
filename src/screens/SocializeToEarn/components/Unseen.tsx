import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = { ref: Ref<View>; width?: number; children: ReactNode };

/** Draws what is to become a picture, outside of the window. A view that is moved itself would come out empty. */
export function Unseen({ ref, width, children }: Props) {
  return (
    <View aria-hidden style={[styles.place, width ? { width } : styles.wide]}>
      <View ref={ref} collapsable={false}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -5000, left: 0, zIndex: -1 },
  wide: { right: 0 },
});
