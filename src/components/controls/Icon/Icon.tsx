import { type Palette, themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { biswap, drawings, type IconName } from './drawings';

export { ICON_NAMES, type IconName } from './drawings';

export const iconSize = { small: 16, default: 20, primary: 24 };

type ColorKey = keyof Palette['icon'];
/** A colour, or the name of one that follows the theme. */
export type IconColor = ColorKey | (string & {});

const DEFAULT_COLORS: Partial<Record<IconName, ColorKey>> = {
  apple: 'apple',
  bin: 'warning',
  random: 'warning',
  check: 'green',
  chart: 'green',
  deleteSearch: 'secondary',
  filter: 'secondary',
};

const DEFAULT_SIZES: Partial<Record<IconName, number>> = { ArrowUpgrade: iconSize.small, feed: iconSize.small };

type Props = { name: IconName; color?: IconColor; size?: number };

export function Icon({
  name,
  color = DEFAULT_COLORS[name] ?? 'primary',
  size = DEFAULT_SIZES[name] ?? iconSize.default,
}: Props) {
  const { theme } = useTheme();
  if (name === 'biswap') {
    const Mark = biswap[theme];
    return <Mark />;
  }
  const Drawing = drawings[name];
  const colors: Record<string, string> = themePalettes[theme].icon;
  return Drawing ? <Drawing width={size} height={size} color={colors[color] ?? color} /> : null;
}
