import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { isWeb } from '@/utils/env';

type Props = { uri?: string | null; borderRadius?: number; containerStyles?: StyleProp<ViewStyle> };

/** A whole square picture; phones show that it is on its way. */
export function ImageExtended({ uri, borderRadius, containerStyles }: Props) {
  const [ended, setEnded] = useState<string>();
  const end = () => setEnded(uri ?? undefined);
  return (
    <View style={[styles.square, containerStyles]}>
      <CacheImage
        source={uri}
        resizeMode="contain"
        onLoad={isWeb ? undefined : end}
        onError={isWeb ? undefined : end}
        style={[StyleSheet.absoluteFill, { borderRadius }]}
      />
      {!isWeb && uri && uri !== ended && <ThemedSpinner size="large" containerStyle={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ square: { width: '100%', aspectRatio: 1 } });
