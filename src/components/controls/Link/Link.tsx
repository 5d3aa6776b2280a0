import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  children: string;
  onPress?: () => void;
  onLongPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
};

/** A piece of a text that can be pressed. */
export function Link({ children, onPress, onLongPress, textStyles }: Props) {
  const themed = useThemedStyles(createStyles);
  const byKeyboard = isWeb && { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress?.() };
  return (
    <Text
      role="link"
      {...byKeyboard}
      suppressHighlighting
      onPress={onPress}
      onLongPress={onLongPress}
      style={[themed.link, textStyles]}
    >
      {children}
    </Text>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ link: { color: themePalettes[theme].text.primary, textDecorationLine: 'underline' } });
