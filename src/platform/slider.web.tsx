import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { Slider as PhoneSlider } from './slider';

/** How wide browsers make the thumb of their own slider. */
const OWN_THUMB = 16;

/** The browser's own slider lies unseen over what the caller draws, and knows fingers, mice and keys. */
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
  const inset = (thumbWidth - OWN_THUMB) / 2;
  return (
    <View style={style}>
      {children}
      <input
        type="range"
        aria-label={label}
        min={min}
        max={max}
        value={value}
        onChange={({ currentTarget }) => onChange(currentTarget.valueAsNumber)}
        style={{
          position: 'absolute',
          left: inset,
          width: `calc(100% - ${2 * inset}px)`,
          height: '100%',
          margin: 0,
          opacity: 0,
          cursor: 'pointer',
          touchAction: 'pan-y',
        }}
      />
    </View>
  );
}

({}) as typeof import('./slider.web') satisfies typeof import('./slider');
