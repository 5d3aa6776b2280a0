import { type ComponentPropsWithRef, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView as Original } from 'react-native';

const STOPS = 'a[href], button, input, textarea, iframe, [tabindex]:not([tabindex="-1"])';

/**
 * Stands in the browser for each ScrollView, see metro.config.js. What holds nothing to press is a stop for the keyboard
 * itself, so that its arrows scroll there.
 */
export default function ScrollView({ ref, scrollEnabled = true, ...props }: ComponentPropsWithRef<typeof Original>) {
  const view = useRef<Original>(null);
  useImperativeHandle(ref, () => view.current!);

  useEffect(() => {
    const node = view.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node?.firstElementChild || !scrollEnabled) return;
    const sizes = new ResizeObserver(() => {
      // Lists that can be pulled are a point too long.
      const isLong = node.scrollHeight > node.clientHeight + 1 || node.scrollWidth > node.clientWidth + 1;
      if (isLong && !node.querySelector(STOPS)) node.tabIndex = 0;
      else node.removeAttribute('tabindex');
    });
    sizes.observe(node);
    sizes.observe(node.firstElementChild);
    return () => sizes.disconnect();
  }, [scrollEnabled]);

  return <Original {...props} ref={view} scrollEnabled={scrollEnabled} />;
}
