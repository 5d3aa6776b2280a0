import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';

const LONGEST_FADE = 40;
/** So little below the edge holds no text, and a fade would only hide the line above it. */
const MARGIN = 10;

/** Fades out below while more follows: the browsers of phones show no scroll bar. */
export function FadingScrollView(props: ScrollViewProps) {
  const sizes = useRef({ content: 0, window: 0, passed: 0 });
  const [fade, setFade] = useState(0);
  const measure = (change: Partial<typeof sizes.current>) => {
    const { content, window, passed } = Object.assign(sizes.current, change);
    const hidden = Math.round(content - window - passed) - MARGIN;
    setFade(Math.min(Math.max(hidden * 4, 0), LONGEST_FADE));
  };
  const fading = { maskImage: `linear-gradient(#000 calc(100% - ${fade}px), transparent)` } as ViewStyle;
  return (
    <ScrollView
      {...props}
      onContentSizeChange={(_, content) => measure({ content })}
      onLayout={({ nativeEvent }) => measure({ window: nativeEvent.layout.height })}
      onScroll={({ nativeEvent }) => measure({ passed: nativeEvent.contentOffset.y })}
      scrollEventThrottle={16}
      style={[props.style, fade > 0 && fading]}
    />
  );
}
