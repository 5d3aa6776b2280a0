import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { RemotePicture, type RemotePictureProps } from './RemotePicture';

type Props = Omit<RemotePictureProps, 'source'> & {
  source?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** A picture from the server; until it is there, the frame has a colour. */
export function CacheImage({ source, style, ...picture }: Props) {
  const { theme } = useTheme();
  const backgroundColor = themePalettes[theme].buttonShadowDisabledOutline;
  return (
    <View style={[{ overflow: 'hidden', backgroundColor }, style]}>
      {source ? <RemotePicture source={source} {...picture} /> : null}
    </View>
  );
}
