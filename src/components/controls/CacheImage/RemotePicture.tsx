import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export type RemotePictureProps = {
  source: string;
  alt?: string;
  /** Covers its frame, or stands whole in it. */
  resizeMode?: 'cover' | 'contain';
  onLoad?: () => void;
  onError?: () => void;
};

export function RemotePicture({ source, resizeMode, ...picture }: RemotePictureProps) {
  return (
    <Image {...picture} source={source} contentFit={resizeMode} recyclingKey={source} style={StyleSheet.absoluteFill} />
  );
}
