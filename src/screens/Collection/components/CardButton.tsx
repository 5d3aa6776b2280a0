import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/controls/Button/Button';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** A button that stands out on plain and on coloured cards. */
export function CardButton(
  props: Pick<ButtonProps, 'title' | 'iconName' | 'size' | 'onPress' | 'debouncedPress' | 'loading'>,
) {
  const styles = useThemedStyles(createStyles);
  return (
    <Button
      {...props}
      type="outline"
      isOneColor
      iconColor={styles.title.color}
      style={styles.face}
      textStyles={styles.title}
    />
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, text } = themePalettes[theme];
  return StyleSheet.create({
    face: { backgroundColor: text.onLight, borderColor: border.white },
    title: { color: text.accent },
  });
};
