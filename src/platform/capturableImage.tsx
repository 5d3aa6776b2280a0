import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { within } from '@/utils/delays';
import { IncompletePictureError } from '@/utils/incompletePicture';

export type CapturableImageProps = {
  source: string;
  alt?: string;
  /** Covers its parent, or stands whole in it. */
  resizeMode?: 'cover' | 'contain';
  blurRadius?: number;
  onLoad?: (size: { width: number; height: number }) => void;
  onError?: () => void;
};

const MAX_WAIT = 20_000;
/** Called when the last picture that is being loaded is there, or gone. */
const waiting = new Set<() => void>();
let loading = 0;

function count(change: number) {
  loading += change;
  if (!loading) for (const tell of waiting) tell();
}

export async function untilPicturesAreLoaded(): Promise<void> {
  if (!loading) return;
  let tell = () => {};
  const loaded = new Promise<boolean>(resolve => waiting.add((tell = () => resolve(true))));
  const isLoaded = await within(MAX_WAIT, loaded);
  waiting.delete(tell);
  if (!isLoaded) throw new IncompletePictureError('picture');
}

/**
 * Fills its parent with a picture that `capturePicture` can draw. On Android that draws without the graphics processor,
 * in whose memory the pictures of `expo-image` lie: they would make it fail.
 */
export function CapturableImage({ source, onLoad, ...picture }: CapturableImageProps) {
  const [loaded, setLoaded] = useState<string>();
  const isLoaded = loaded === source;
  useEffect(() => {
    if (isLoaded) return;
    count(1);
    return () => count(-1);
  }, [isLoaded]);
  return (
    <Image
      {...picture}
      source={{ uri: source }}
      onLoad={({ nativeEvent }) => {
        setLoaded(source);
        onLoad?.(nativeEvent.source);
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}
