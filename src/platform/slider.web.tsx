import { type ComponentProps, useRef } from 'react';
import { type PointerEvent, View, type ViewStyle } from 'react-native';
import { numberAt } from '@/utils/numbers';
import type { Slider as PhoneSlider } from './slider';

/** From here on a finger doesn't scroll the page. */
const START = 5;

/** The browser's own slider lies unseen in it, for keys and screen readers: a finger that scrolls past would move it. */
export function Slider({
  value,
  min,
  max,
  thumbWidth,
  onChange,
  children,
  style,
  'aria-label': label,
}: ComponentProps<typeof PhoneSlider>) {
  /** Where it was pressed; none once the finger follows the line. */
  const start = useRef<number>(undefined);

  const follow = ({ currentTarget, nativeEvent: { clientX } }: PointerEvent) => {
    const { left, width } = (currentTarget as unknown as Element).getBoundingClientRect();
    start.current = undefined;
    onChange(numberAt((clientX - left - thumbWidth / 2) / (width - thumbWidth), { min, max }));
  };

  return (
    <View
      style={[style, { touchAction: 'pan-y', cursor: 'pointer' } as ViewStyle]}
      onPointerDown={event => {
        start.current = event.nativeEvent.clientX;
        (event.currentTarget as unknown as Element).setPointerCapture(event.nativeEvent.pointerId);
      }}
      onPointerMove={event => {
        const { buttons, clientX } = event.nativeEvent;
        if (buttons && Math.abs(clientX - (start.current ?? -Infinity)) > START) follow(event);
      }}
      onPointerUp={follow}
    >
      {children}
      <input
        type="range"
        aria-label={label}
        min={min}
        max={max}
        value={value}
        onChange={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
        style={{ position: 'absolute', width: '100%', height: '100%', margin: 0, opacity: 0, pointerEvents: 'none' }}
      />
    </View>
  );
}

({}) as typeof import('./slider.web') satisfies typeof import('./slider');
