import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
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

export function RemotePicture({ source, resizeMode, isCaptured, onLoad, ...picture }: RemotePictureProps) {
  if (isCaptured) return <CapturableImage {...picture} source={source} resizeMode={resizeMode} onLoad={onLoad} />;
  return (
    <Image
      {...picture}
      source={source}
      contentFit={resizeMode}
      recyclingKey={source}
      onLoad={loaded => onLoad?.(loaded.source)}
      style={StyleSheet.absoluteFill}
    />
  );
}
