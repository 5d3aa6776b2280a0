import { useRetries } from '@/hooks/useRetries';
import type { RemotePictureProps } from './RemotePicture';

/**
 * The browser caches by itself; in the place of a picture that is missing it would draw a broken mark. Lists draw their
 * rows ahead of the screen, and the pictures have to be there when they come to it.
 */
export function RemotePicture({ source, alt = '', resizeMode = 'cover', onLoad, onError }: RemotePictureProps) {
  const { attempt, isFailed, fail } = useRetries(source);
  return (
    <img
      key={attempt}
      src={source}
      alt={alt}
      onLoad={({ currentTarget }) =>
        onLoad?.({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })
      }
      onError={() => {
        fail();
        onError?.();
      }}
      decoding="async"
      draggable={false}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: resizeMode,
        visibility: isFailed ? 'hidden' : undefined,
      }}
    />
  );
}

({}) as typeof import('./RemotePicture.web') satisfies typeof import('./RemotePicture');
