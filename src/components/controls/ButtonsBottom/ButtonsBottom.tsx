import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, type ButtonProps, type ButtonType } from '@/components/controls/Button/Button';
import { useFoot } from '@/hooks/useFoot';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = Pick<
  ButtonProps,
  | 'title'
  | 'onPress'
  | 'disabled'
  | 'loading'
  | 'loadingText'
  | 'withLoadingText'
  | 'isOneColor'
  | 'iconName'
  | 'iconDirection'
  | 'iconColor'
  | 'debounceTime'
> & {
  buttonType?: ButtonType;
  buttonStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps clear of the lower edge of the screen. */
  safe?: boolean;
  /** More buttons or links, under the first. */
  children?: ReactNode;
};

/** The foot of a screen or a sheet, with its main action. */
export function ButtonsBottom({ buttonType, buttonStyle, containerStyle, safe = false, children, ...button }: Props) {
  const styles = useThemedStyles(createStyles);
  const { safeBottom } = useDimensions();
  const { isKeyboardVisible } = useKeyboard();
  const foot = useFoot();
  return (
    <View
      ref={foot}
      collapsable={false}
      style={[
        styles.bar,
        containerStyle,
        safe && !isKeyboardVisible && { paddingBottom: verticalScale(safeBottom + 16) }, // it would lie over that edge
      ]}
    >
      <Button {...button} type={buttonType} containerStyle={buttonStyle} debouncedPress />
      {children}
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    bar: {
      gap: verticalScale(8),
      paddingHorizontal: scale(20),
      paddingVertical: verticalScale(16),
      backgroundColor: themePalettes[theme].background,
    },
  });
