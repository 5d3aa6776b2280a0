import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import type { DragHandlers } from '@/platform/draggable';
import type { PhotoPlacement } from '@/providers/MintProvider/mintState';
import { isWeb } from '@/utils/env';
import {
  calculateDefaultPosition,
  calculateServerBox,
  calculateTranslation,
  fitInto,
  PET_IMAGE,
  type Point,
  type Size,
} from './placement';

const { MAX_SCALE, MIN_SCALE, SCALE_STEP } = PET_IMAGE;
const NONE: Size = { width: 0, height: 0 };

type Options = {
  /** Where the picture stood when the player left it; otherwise it fills the square. */
  saved: PhotoPlacement | null | undefined;
  /** The picture's own size; absent until it is known. */
  picture: Size | undefined;
};

/** Lets the player move and size a picture in a square, and tells where it stands. */
export function useImageDraggable({ saved, picture }: Options) {
  const [side, setSquareSide] = useState(0);
  const square: Size = { width: side, height: side };
  const { width, height } = saved ?? (picture ? fitInto(square, picture) : NONE);
  const sizes = { square, picture: { width, height } };

  const currentScale = useSharedValue(saved?.scale || 1);
  /** As far as it was dragged, also beyond the limits. */
  const offset = useSharedValue<Point>({ x: saved?.left ?? 0, y: saved?.top ?? 0 });
  const start = useSharedValue<Point>({ x: 0, y: 0 });

  const dragHandlers: DragHandlers = {
    onDragStart() {
      'worklet';
      start.set(calculateTranslation(offset.get(), currentScale.get(), sizes));
    },
    onDrag(moved) {
      'worklet';
      const { x, y } = start.get();
      offset.set({ x: x + moved.x, y: y + moved.y });
    },
    onPinch(ratio) {
      'worklet';
      currentScale.set(ratio);
    },
    onPinchEnd() {
      'worklet';
      currentScale.set(Math.min(MAX_SCALE, Math.max(MIN_SCALE, currentScale.get())));
    },
  };

  const animatedStyles = useAnimatedStyle(() => {
    const scale = currentScale.get();
    const { x, y } = calculateTranslation(offset.get(), scale, sizes);
    return { transform: [{ translateX: x }, { translateY: y }, { scale: isWeb ? scale : withSpring(scale) }] };
  });

  return {
    dragHandlers,
    animatedStyles,
    /** The picture before it is moved and scaled; without a size until it can be shown. */
    imageDefaultStyles: {
      width,
      height,
      top: calculateDefaultPosition({ container: side, size: height }),
      left: calculateDefaultPosition({ container: side, size: width }),
    },
    setSquareSide,
    zoomPlus: () => currentScale.set(Math.min(MAX_SCALE, currentScale.get() + SCALE_STEP)),
    zoomMinus: () => currentScale.set(Math.max(MIN_SCALE, currentScale.get() - SCALE_STEP)),
    /** The place of the picture on a background of so many pixels. */
    calculateImageDataToServer: (background: Size) =>
      calculateServerBox(offset.get(), currentScale.get(), sizes, background),
    calculateEditPhotoSavedSize: (): PhotoPlacement => {
      const { x, y } = offset.get();
      return { top: y, left: x, scale: currentScale.get(), width, height };
    },
  };
}
