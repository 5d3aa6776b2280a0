import { useState } from 'react';
import type { RemotePictureProps } from './RemotePicture';

/**
 * The browser caches by itself, and fetches a picture once it comes near the screen. In the place of one that is missing
 * it would draw a broken mark.
 */
export function RemotePicture({ source, alt = '', resizeMode = 'cover', onLoad, onError }: RemotePictureProps) {
  const [missing, setMissing] = useState<string>();
  return (
    <img
      src={source}
      alt={alt}
      onLoad={onLoad}
      onError={() => {
        setMissing(source);
        onError?.();
      }}
      loading="lazy"
      decoding="async"
      draggable={false}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: resizeMode,
        visibility: source === missing ? 'hidden' : undefined,
      }}
    />
  );
}

({}) as typeof import('./RemotePicture.web') satisfies typeof import('./RemotePicture');
