import type { ComponentProps } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

/** On phones they are called on the thread that draws: each has to be a worklet. */
export type DragHandlers = {
  onDragStart: () => void;
  /** How far the fingers have moved since the start. */
  onDrag: (moved: { x: number; y: number }) => void;
  /** How much further two fingers are apart than at the start. */
  onPinch: (ratio: number) => void;
  onPinchEnd: () => void;
};

type Props = DragHandlers & Pick<ComponentProps<typeof Animated.View>, 'aria-label' | 'style' | 'children'>;

/** A view that is moved with a finger and sized with two. */
export function DraggableView({ onDragStart, onDrag, onPinch, onPinchEnd, ...view }: Props) {
  const pan = Gesture.Pan()
    .minDistance(1) // before the screen scrolls
    .onStart(onDragStart)
    .onUpdate(({ translationX, translationY }) => {
      'worklet';
      onDrag({ x: translationX, y: translationY });
    });
  const pinch = Gesture.Pinch()
    .onUpdate(({ scale }) => {
      'worklet';
      onPinch(scale);
    })
    .onEnd(onPinchEnd);

  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch)}>
      <Animated.View {...view} />
    </GestureDetector>
  );
}
