import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  /** Where something around it says that it is busy. */
  'aria-hidden'?: boolean;
  loading?: boolean;
  size?: ActivityIndicatorProps['size'];
  color?: string;
  containerStyle?: ActivityIndicatorProps['style'];
};

export function ThemedSpinner({ loading, size = 'small', color, containerStyle, 'aria-hidden': isHidden }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <ActivityIndicator
      aria-hidden={isHidden}
      aria-label={isHidden ? undefined : t('general.loading')}
      animating={loading}
      size={size}
      color={color ?? themePalettes[theme].text.accent}
      style={containerStyle}
    />
  );
}
