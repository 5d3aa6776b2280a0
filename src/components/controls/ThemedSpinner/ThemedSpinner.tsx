import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  loading?: boolean;
  size?: ActivityIndicatorProps['size'];
  color?: string;
  containerStyle?: ActivityIndicatorProps['style'];
};

export function ThemedSpinner({ loading, size = 'small', color, containerStyle }: Props) {
  const { theme } = useTheme();
  return (
    <ActivityIndicator
      animating={loading}
      size={size}
      color={color ?? themePalettes[theme].text.accent}
      style={containerStyle}
    />
  );
}
