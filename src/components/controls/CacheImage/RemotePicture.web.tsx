import type { RemotePictureProps } from './RemotePicture';

/** The browser caches by itself, and fetches a picture once it comes near the screen. */
export function RemotePicture({ source, alt = '', resizeMode = 'cover', onLoad, onError }: RemotePictureProps) {
  return (
    <img
      src={source}
      alt={alt}
      onLoad={onLoad}
      onError={onError}
      loading="lazy"
      decoding="async"
      draggable={false}
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
    />
  );
}

({}) as typeof import('./RemotePicture.web') satisfies typeof import('./RemotePicture');
