import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { isWeb } from '@/utils/env';

type Props = {
  children: string;
  onPress?: () => void;
  textStyles?: StyleProp<TextStyle>;
};

/** A piece of a text that can be pressed. */
export function Link({ children, onPress, textStyles }: Props) {
  const themed = useThemedStyles(createStyles);
  const [isPressed, setIsPressed] = useState(false); // the browser's page does it by itself
  const byKeyboard = isWeb && { onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress?.() };
  return (
    <Text
      role="link"
      {...byKeyboard}
      suppressHighlighting
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={[themed.link, textStyles, isPressed && { opacity: 0.6 }]}
    >
      {children}
    </Text>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({ link: { color: themePalettes[theme].text.primary, textDecorationLine: 'underline' } });
