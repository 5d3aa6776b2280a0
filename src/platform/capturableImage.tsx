import { Image, StyleSheet } from 'react-native';

export type CapturableImageProps = {
  source: string;
  alt?: string;
  /** Covers its parent, or stands whole in it. */
  resizeMode?: 'cover' | 'contain';
  blurRadius?: number;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
};

/**
 * Fills its parent with a picture that `capturePicture` can draw. On Android that draws without the graphics processor,
 * in whose memory the pictures of `expo-image` lie: they would make it fail.
 */
export function CapturableImage({ source, onLoad, ...picture }: CapturableImageProps) {
  return (
    <Image
      {...picture}
      source={{ uri: source }}
      onLoad={({ nativeEvent }) => onLoad?.(nativeEvent.source)}
      style={StyleSheet.absoluteFill}
    />
  );
}
