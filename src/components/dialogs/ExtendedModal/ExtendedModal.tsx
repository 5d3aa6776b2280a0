import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Layer } from '@/components/controls/Layer/Layer';
import { ToastNotification } from '@/components/dialogs/ToastNotification/ToastNotification';
import { FeetContext, type TellEdges } from '@/hooks/useFoot';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useCountedAsDialog } from '@/providers/ModalProvider/ModalProvider';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { isIOS, isWeb } from '@/utils/env';
import { covered } from '@/utils/touches';
import { type MotionName, motionOf } from './motions';
import { useIsLeft } from './useIsLeft';

type DialogProps = {
  isVisible: boolean;
  children?: ReactNode;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** Draws toasts inside the dialog, which would cover them otherwise. */
  withToasts?: boolean;
  /** The veil behind the content; by default the theme's on phones, none in the browser. */
  backdropColor?: string;
  backdropOpacity?: number;
  /** Takes the place of the veil. */
  backdrop?: ReactNode;
  onBackdropPress?: () => void;
  /** The back button or the Escape key. Without it there is no way out but the content's own. */
  onRequestClose?: () => void;
  /** The frame that holds the content. */
  style?: StyleProp<ViewStyle>;
  animationIn?: MotionName;
  animationOut?: MotionName;
  animationInTiming?: number;
  animationOutTiming?: number;
  /** On iOS: stands above native modal screens too, and shows at once. */
  useFullScreenOverlay?: boolean;
};

type Props = DialogProps & {
  /** Keeps the dialog from telling the app that one shows. */
  ignoreGlobalModal?: boolean;
  /** Has nothing to press when it opens. */
  isBusy?: boolean;
};

/** Everything that stands over a screen: dialogs, sheets, busy dialogs. The caller alone opens and closes it. */
export function ExtendedModal({ ignoreGlobalModal = false, isBusy = false, ...dialog }: Props) {
  const isLeft = useIsLeft(dialog.isVisible);
  const isVisible = dialog.isVisible && !isLeft;
  useCountedAsDialog(isVisible && !ignoreGlobalModal);
  useLayoutEffect(() => {
    if (isVisible && !isBusy) covered.next();
  }, [isVisible, isBusy]);
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);

  // On iOS a dialog that is still closing would keep the next one from opening.
  const isDrawn = isIOS ? isVisible : isVisible || isPresent;
  return isDrawn && <Dialog {...dialog} isVisible={isVisible} onHidden={() => setIsPresent(false)} />;
}

function Dialog({
  isVisible,
  children,
  label,
  withToasts = false,
  backdropColor,
  backdropOpacity,
  backdrop,
  onBackdropPress,
  onRequestClose,
  style,
  animationIn = 'slideInUp',
  animationOut = 'slideOutDown',
  animationInTiming = 300,
  animationOutTiming = 300,
  useFullScreenOverlay = false,
  onHidden,
}: DialogProps & { onHidden: () => void }) {
  const { theme } = useTheme();
  const { dimensions } = useDimensions();
  const { width = 0, height = 0 } = dimensions?.window ?? {};
  const { modalOverlay, opacity } = themePalettes[theme].modal;
  const [feet] = useState(() => new Set<TellEdges>());
  const shown = useSharedValue(isIOS && useFullScreenOverlay ? 1 : 0);
  const { x = 0, y = 0, scale = 1, fades, bounces } = motionOf(isVisible ? animationIn : animationOut);

  const move = useEffectEvent(() => {
    const arrival = bounces ? Easing.bezierFn(0.3, 1.4, 0.5, 1) : Easing.out(Easing.exp);
    shown.set(
      isVisible
        ? withTiming(1, { duration: animationInTiming, easing: arrival })
        : withTiming(0, { duration: animationOutTiming, easing: Easing.in(Easing.quad) }, finished => {
            if (finished) scheduleOnRN(onHidden);
          }),
    );
  });
  useEffect(() => move(), [isVisible]);

  const veil = useAnimatedStyle(() => ({ opacity: Math.min(1, shown.get()) }));
  const content = useAnimatedStyle(() => {
    const away = 1 - shown.get();
    return {
      opacity: fades ? 1 - away : 1,
      transform: [
        { translateX: away * x * width },
        { translateY: away * y * height },
        { scale: 1 - away * (1 - scale) },
      ],
    };
  });

  return (
    <Layer label={label} isClosing={!isVisible} aboveAll={useFullScreenOverlay} onRequestClose={onRequestClose}>
      <FeetContext value={feet}>
        <Animated.View style={[StyleSheet.absoluteFill, veil]}>
          {backdrop ?? (
            <Pressable
              aria-hidden
              tabIndex={-1}
              onPress={onBackdropPress}
              style={[
                StyleSheet.absoluteFill,
                {
                  backgroundColor: backdropColor ?? (isWeb ? undefined : modalOverlay),
                  opacity: backdropOpacity ?? opacity,
                },
              ]}
            />
          )}
        </Animated.View>
        <Animated.View style={[styles.content, style, content]}>{children}</Animated.View>
        {withToasts && <ToastNotification isClosing={!isVisible} />}
      </FeetContext>
    </Layer>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' } });
