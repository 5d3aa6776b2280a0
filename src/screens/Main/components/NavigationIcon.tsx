import { View } from 'react-native';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { iconsData, type TabName } from './tabs';

export function NavigationIcon({ name, active }: { name: TabName; active: boolean }) {
  const { theme } = useTheme();
  const { icon, iconActive } = iconsData[name];
  const Drawing = active ? iconActive : icon;
  return (
    <View style={{ width: 30, height: 30, alignItems: 'center', justifyContent: 'center' }}>
      <Drawing width={25} height={25} color={themePalettes[theme].icon.secondary} />
    </View>
  );
}
