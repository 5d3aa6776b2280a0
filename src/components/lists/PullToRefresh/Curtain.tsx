import { View } from 'react-native';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

/** So tall that the items below it are out of sight. */
export function Curtain() {
  const { theme } = useTheme();
  return <View style={{ height: 10_000, backgroundColor: themePalettes[theme].background }} />;
}
