import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

export type RemotePictureProps = { source: string; alt?: string; onLoad?: () => void; onError?: () => void };

export function RemotePicture({ source, ...picture }: RemotePictureProps) {
  return <Image {...picture} source={source} recyclingKey={source} style={StyleSheet.absoluteFill} />;
}
