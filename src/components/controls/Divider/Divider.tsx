import { type StyleProp, View, type ViewStyle } from 'react-native';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

type Props = { customStyles?: StyleProp<ViewStyle> };

/** A thin line between blocks. */
export function Divider({ customStyles }: Props) {
  const { theme } = useTheme();
  return <View style={[{ height: 1, backgroundColor: themePalettes[theme].divider }, customStyles]} />;
}

/** A dot between two things on one line. */
export function CircleDivider({ customStyles }: Props) {
  const { theme } = useTheme();
  const dot = { width: 5, height: 5, borderRadius: 5, marginHorizontal: scale(6) };
  return <View style={[dot, { backgroundColor: themePalettes[theme].circle }, customStyles]} />;
}
