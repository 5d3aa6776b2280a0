/*
 * Shows a titled head that opens and closes a window over its children, and tells the surrounding
 * sheet how much taller it must be. The measured height of the children and the open flag together
 * give one height. That value sizes the window and also drives an effect that adds it to the
 * sheet's height. The parent owns the sheet's height, while the open state lives here.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Icon } from '@/components/controls/Icon/Icon';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  title: string;
  children: ReactNode;
  /** Makes room for the options in the sheet around them, and takes it back. */
  setModalHeight: (change: (height: number) => number) => void;
  /**
   * Blocks presses on the head and lays a spinner over the section; a section that is already open
   * stays open.
   */
  loading?: boolean;
  /**
   * Read once, as the first value of the open state; a later change of this prop neither opens nor
   * closes the section.
   */
  shouldBeOpened?: boolean;
};

/** The browser runs the motion itself; elsewhere it runs on the UI thread. */
const Layer = isWeb ? View : Animated.View;

/** A section of a sheet that opens and closes. */
export function Dropdown({ title, children, setModalHeight, loading = false, shouldBeOpened = false }: Props) {
  const styles = useThemedStyles(createStyles);
  const { triggerMedium } = useHaptic();
  const isStill = useReducedMotion();
  const [isOpen, setIsOpen] = useState(shouldBeOpened);
  // Stays 0 until the first layout, so a section that starts open makes the sheet grow only once
  // its options are measured.
  const [natural, setNatural] = useState(0);
  const height = isOpen ? natural : 0;

  // The cleanup takes back exactly what this run added. With 180 measured, opening takes a sheet
  // from 550 to 730; closing first subtracts 180, then adds 0. The change is passed as a function
  // because several sections may share one height, and a fixed number would overwrite what another
  // has just added.
  useEffect(() => {
    setModalHeight(all => all + height);
    return () => setModalHeight(all => all - height);
  }, [height, setModalHeight]);

  // The options are positioned out of the flow, so they keep their full height inside a window of
  // height 0 and `onLayout` can report it even while the section is closed.
  return (
    <View style={styles.section}>
      <Touchable
        aria-expanded={isOpen}
        disabled={loading}
        onPress={() => {
          void triggerMedium();
          setIsOpen(!isOpen);
        }}
        style={styles.head}
      >
        <Text style={styles.title}>{title}</Text>
        <Layer style={[!isStill && moving, { transform: [{ scaleY: isOpen ? -1 : 1 }] }]}>
          <Icon name="arrowDropDown" size={20} />
        </Layer>
      </Touchable>
      <Layer aria-hidden={!isOpen} style={[styles.window, !isStill && moving, { height }, isWeb && !isOpen && closed]}>
        <View onLayout={({ nativeEvent }) => setNatural(Math.floor(nativeEvent.layout.height))} style={styles.options}>
          {children}
        </View>
      </Layer>
      {loading && (
        <View style={styles.busy}>
          <ThemedSpinner />
        </View>
      )}
    </View>
  );
}

// Outside the sheet, which in the browser knows no such styles.
const moving = {
  transitionProperty: isWeb ? 'height, transform, visibility' : ['height', 'transform'],
  transitionDuration: '300ms',
} as ViewStyle;
/** The keyboard doesn't reach what is closed. */
const closed = { visibility: 'hidden' } as ViewStyle;

const createStyles = (theme: ThemeName) => {
  const { border, modal, text } = themePalettes[theme];
  return StyleSheet.create({
    section: {
      overflow: 'hidden',
      marginBottom: verticalScale(12),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
    },
    head: { flexDirection: 'row', alignItems: 'center', padding: scale(16) },
    title: { ...font({ size: 15, height: 22, weight: '700' }), flex: 1, color: text.primary },
    window: { overflow: 'hidden' },
    options: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: scale(8),
      padding: scale(16),
      borderTopWidth: 1,
      borderColor: border.primary,
    },
    busy: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      opacity: 0.6,
      backgroundColor: modal.background,
    },
  });
};
