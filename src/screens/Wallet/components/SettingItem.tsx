/*
 * Draws a pressable card with an icon, a title, a line of text and an arrow. The press passes
 * through a debounce before it reaches the caller, so quick repeated taps don't each start the
 * action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTouchableOpacityDebounce } from '@/hooks/useTouchableOpacityDebounce';
import type { ThemeName } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = { icon: ReactNode; title: string; text: string; disabled?: boolean; onPress: () => void };

/**
 * The item only dims itself and refuses presses when disabled; why it is disabled is the caller's
 * concern.
 */
export function SettingItem({ icon, title, text, disabled = false, onPress }: Props) {
  const themed = useThemedStyles(createStyles);
  const { handleDebounce } = useTouchableOpacityDebounce(onPress);
  // The dimming style comes last in the array so that it applies over the card's own.
  return (
    <Touchable disabled={disabled} onPress={handleDebounce} style={[themed.card, disabled && styles.disabled]}>
      {icon}
      <View style={styles.texts}>
        <TypoText type="SUBHEAD_BIG_BOLD">{title}</TypoText>
        <TypoText type="BODY_SMALL">{text}</TypoText>
      </View>
      <Icon name="arrowRightSecondary" />
    </Touchable>
  );
}

/**
 * These don't depend on the theme, so they are created once for the module.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
  disabled: { opacity: 0.4 },
});

/**
 * The border style needs the theme's name, which is why the card is built by a function.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    card: { ...stylesContainerWithBorderDefault(theme), flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  });
