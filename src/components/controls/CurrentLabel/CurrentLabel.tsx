import Mark from '@assets/marks/current.svg';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { iconSize } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = { text?: string; withIcon?: boolean; containerStyle?: StyleProp<ViewStyle>; children?: ReactNode };

/** A pill that marks the current choice. */
export function CurrentLabel({ text, withIcon = true, containerStyle, children }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.pill, containerStyle]}>
      {withIcon && <Mark width={iconSize.default} height={iconSize.default} />}
      <Text style={styles.text}>{text ?? t('general.current')}</Text>
      {children}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const palette = themePalettes[theme];
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: scale(6),
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(6),
      borderRadius: 50,
      backgroundColor: palette.backgroundCritical,
    },
    text: { ...font({ size: 14, height: 20, weight: '700' }), flexShrink: 1, color: palette.text.critical },
  });
};
