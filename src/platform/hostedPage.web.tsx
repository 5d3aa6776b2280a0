import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { HostedPageProps } from './hostedPage';

const RIGHTS = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox allow-presentation';

/** With our own origin, a page could read the wallet's keys: it gets none. Others keep theirs, and their storage. */
const originOf = (uri: string) => {
  const { origin } = new URL(uri, location.href);
  return origin === location.origin ? 'null' : origin;
};

export function HostedPage({ uri, title, isFixed = false, onMessage, ref }: HostedPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const origin = originOf(uri);
  useImperativeHandle(ref, () => ({
    post: text => frame.current?.contentWindow?.postMessage(text, '*'),
    focus: () => frame.current?.contentWindow?.focus(),
  }));

  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow && event.origin === origin) onMessage?.(event.data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => receive(event);
    addEventListener('message', listen);
    return () => removeEventListener('message', listen);
  }, []);

  return (
    <iframe
      ref={frame}
      src={uri}
      title={title}
      scrolling={isFixed ? 'no' : undefined}
      sandbox={origin === 'null' ? RIGHTS : `${RIGHTS} allow-same-origin`}
      allow="autoplay; encrypted-media; fullscreen; picture-in-picture"
      style={page}
    />
  );
}

const page: CSSProperties = { display: 'block', flex: 1, width: '100%', height: '100%', border: 0 };

({}) as typeof import('./hostedPage.web') satisfies typeof import('./hostedPage');
