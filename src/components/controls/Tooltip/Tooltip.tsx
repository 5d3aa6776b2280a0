import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';
import { Float } from './Float';
import { ModalFloat } from './ModalFloat';

type Props = {
  /** What the bubble points at. */
  children: ReactNode;
  isVisible?: boolean;
  /** Asked to close the bubble, by the player or when its time is over. */
  onClose: () => void;
  text?: ReactNode;
  /** After so many ms it asks to be closed; 0 leaves that to the player. */
  timeout?: number;
  placement?: 'top' | 'bottom';
  /** Its content has controls of its own: nothing else takes a press meanwhile. */
  isModal?: boolean;
  bubbleStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

type Box = { x: number; y: number; width: number; height: number };

/** A small bubble that points at something and closes itself. */
export function Tooltip({
  children,
  isVisible = false,
  onClose,
  text = '',
  timeout = 2000,
  placement = 'top',
  isModal = false,
  bubbleStyle,
  containerStyle,
}: Props) {
  const Layer = isModal ? ModalFloat : Float;
  const anchor = useRef<View>(null);
  const [place, setPlace] = useState<Box>();
  const { dimensions } = useDimensions();
  const isInFront = useIsInFront(); // or the bubble would lie over another screen
  const close = useEffectEvent(onClose);

  useEffect(() => {
    if (!isVisible) return;
    // Not `measureInWindow`: on Android it counts from below the status bar.
    anchor.current?.measure((_x, _y, width, height, x, y) => setPlace({ x, y, width, height }));
    const timer = timeout > 0 ? setTimeout(() => close(), timeout) : undefined;
    return () => {
      clearTimeout(timer);
      setPlace(undefined);
    };
  }, [isVisible, timeout, dimensions]);

  return (
    <>
      <View ref={anchor} collapsable={false} style={containerStyle}>
        {children}
      </View>
      {isVisible && isInFront && place && (
        <Layer onClose={onClose}>
          <Bubble place={place} below={placement === 'bottom'} style={bubbleStyle}>
            {text}
          </Bubble>
        </Layer>
      )}
    </>
  );
}

const MARGIN = 8;
const ARROW = 10;

type BubbleProps = { place: Box; below: boolean; style: StyleProp<ViewStyle>; children: ReactNode };

function Bubble({ place, below, style, children }: BubbleProps) {
  const styles = useThemedStyles(createStyles);
  const { dimensions, windowWidth } = useDimensions();
  const { width: fullWidth, height: fullHeight } = dimensions?.window ?? { width: 0, height: 0 };
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { width, height } = size ?? { width: 0, height: 0 };

  const { backgroundColor, borderColor, maxWidth } = StyleSheet.flatten([styles.bubble, style]);
  const middle = place.x + place.width / 2;
  const edge = (fullWidth - windowWidth) / 2 + MARGIN; // the app is a column in a wide browser window
  const left = Math.max(edge, Math.min(middle - width / 2, fullWidth - width - edge));
  const above = place.y - ARROW - height;
  const isBelow = below || above < MARGIN;
  const top = isBelow ? place.y + place.height + ARROW : above;
  return (
    <View
      role="tooltip"
      aria-live="polite"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[
        styles.bubble,
        style,
        {
          left,
          top: Math.min(top, fullHeight - height - MARGIN), // what it points at may lie below the window
          maxWidth: Math.min(Number(maxWidth), windowWidth - 2 * MARGIN),
        },
        !size && styles.unplaced,
      ]}
    >
      <View
        style={[
          styles.arrow,
          isBelow ? styles.arrowUp : styles.arrowDown,
          { left: middle - left - ARROW / 2, backgroundColor, borderColor },
        ]}
      />
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, text } = themePalettes[theme];
  return StyleSheet.create({
    bubble: {
      position: 'absolute',
      maxWidth: 300,
      ...(isWeb && { width: 'max-content' as 'auto' }), // or its place would change its width, and that its place
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(8),
      borderWidth: 1,
      borderColor: border.primary,
      borderRadius: moderateScale(8),
      backgroundColor: background,
      boxShadow: '0 3px 12px rgba(23, 24, 28, 0.2)',
    },
    unplaced: { opacity: 0 },
    arrow: {
      position: 'absolute',
      width: ARROW,
      height: ARROW,
      transform: [{ rotate: '45deg' }],
    },
    arrowDown: { bottom: -ARROW / 2 - 1, borderRightWidth: 1, borderBottomWidth: 1 },
    arrowUp: { top: -ARROW / 2 - 1, borderLeftWidth: 1, borderTopWidth: 1 },
    text: { ...font({ size: 13, height: 18, weight: '600' }), color: text.primary, textAlign: 'center' },
  });
};
