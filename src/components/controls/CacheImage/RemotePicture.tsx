import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import { useRetries } from '@/hooks/useRetries';
import { CapturableImage } from '@/platform/capturableImage';

export type RemotePictureProps = {
  source: string;
  alt?: string;
  /** Covers its frame, or stands whole in it. */
  resizeMode?: 'cover' | 'contain';
  /** It stands in a view of which a picture is made. */
  isCaptured?: boolean;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
};

export function RemotePicture({ source, resizeMode, isCaptured, onLoad, onError, ...picture }: RemotePictureProps) {
  const { attempt, fail } = useRetries(source);
  const onFailure = () => {
    fail();
    onError?.();
  };
  if (isCaptured) {
    return (
      <CapturableImage
        key={attempt}
        {...picture}
        source={source}
        resizeMode={resizeMode}
        onLoad={onLoad}
        onError={onFailure}
      />
    );
  }
  return (
    <Image
      key={attempt}
      {...picture}
      source={source}
      contentFit={resizeMode}
      recyclingKey={source}
      onLoad={loaded => onLoad?.(loaded.source)}
      onError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
