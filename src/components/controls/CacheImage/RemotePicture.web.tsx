import { useState } from 'react';
import type { RemotePictureProps } from './RemotePicture';

/**
 * The browser caches by itself; in the place of a picture that is missing it would draw a broken mark. Lists draw their
 * rows ahead of the screen, and the pictures have to be there when they come to it.
 */
export function RemotePicture({ source, alt = '', resizeMode = 'cover', onLoad, onError }: RemotePictureProps) {
  const [missing, setMissing] = useState<string>();
  return (
    <img
      src={source}
      alt={alt}
      onLoad={({ currentTarget }) =>
        onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })
      }
      onError={() => {
        setMissing(source);
        onError?.();
      }}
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
