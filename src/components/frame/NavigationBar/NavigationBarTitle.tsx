import { type ColorValue, Text } from 'react-native';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  title: string;
  color?: ColorValue;
  /** Keeps a long title on one line. */
  tail?: boolean;
};

export function NavigationBarTitle({ title, color, tail = false }: Props) {
  const { theme } = useTheme();
  return (
    <Text
      role="heading"
      numberOfLines={tail ? 1 : undefined}
      adjustsFontSizeToFit={tail}
      minimumFontScale={0.75}
      style={{
        ...font({ size: 16, height: 24, weight: '700' }),
        marginHorizontal: scale(16),
        textAlign: 'center',
        color: color ?? themePalettes[theme].text.primary,
      }}
    >
      {title}
    </Text>
  );
}
