import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HostedFrame } from '@/components/frame/HostedFrame/HostedFrame';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isAndroid, isWeb } from '@/utils/env';

type Props = {
  /** The address of its player, as its host offers it for other pages. */
  uri: string;
  /** What a screen reader calls it. */
  title: string;
  style?: StyleProp<ViewStyle>;
};

/** A video that another site plays within ours. */
export function HostedVideo({ uri, title, style }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.box, style]}>
      <HostedFrame uri={uri} title={title} isSmall />
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    box: {
      height: isWeb ? 250 : 200,
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: moderateScale(8),
      backgroundColor: themePalettes[theme].border.primary,
      opacity: isAndroid ? 0.99 : 1, // A whole number would make some phones crash when the screen closes.
    },
  });
