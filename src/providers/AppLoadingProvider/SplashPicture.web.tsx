import type { SplashPictureProps } from './SplashPicture';

export function SplashPicture({ name, onLoad }: SplashPictureProps) {
  return (
    <img
      src={`/splash/${name}.svg`}
      alt=""
      onLoad={onLoad}
      onError={onLoad}
      style={{ display: 'block', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

({}) as typeof import('./SplashPicture.web') satisfies typeof import('./SplashPicture');
