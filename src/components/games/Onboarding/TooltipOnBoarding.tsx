import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';

type Props = {
  /** What the tip points at. */
  children: ReactNode;
  content: ReactNode;
  placement?: 'top' | 'bottom';
  /** Keeps the light theme's colours in the dark theme too. */
  isOneColor?: boolean;
  isVisible: boolean;
  onClose: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One of a few tips that lead a player through a new screen. */
export function TooltipOnBoarding({
  children,
  content,
  placement,
  isOneColor = false,
  isVisible,
  onClose,
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  const { background, shadow } = themePalettes[isOneColor ? 'light' : theme];
  return (
    <Tooltip
      isModal
      isVisible={isVisible}
      onClose={onClose}
      timeout={0}
      placement={placement}
      text={content}
      bubbleStyle={[
        styles.bubble,
        { borderColor: background, backgroundColor: background, boxShadow: `0 4px 0 ${shadow.default}` },
      ]}
      containerStyle={containerStyle}
    >
      {children}
    </Tooltip>
  );
}

type ContentProps = { text: string; hint: number; maxHints: number; action?: () => void; isOneColor?: boolean };

/** What such a tip says, and which of how many it is. */
export function GuideTooltipContent({ text, hint, maxHints, action, isOneColor }: ContentProps) {
  const { t } = useTexts();
  return (
    <>
      <TypoText type="SUBHEAD_MEDIUM_SEMIBOLD" oneTheme={isOneColor}>
        {text}
      </TypoText>
      <View style={styles.row}>
        <TypoText type="SUBHEAD_SMALL_BOLD" colorType="SECONDARY" oneTheme={isOneColor}>
          {t('general.hint', { hint, maxHints })}
        </TypoText>
        {action && (
          <Button size="md" isOneColor={isOneColor} title={t('general.continue')} debouncedPress onPress={action} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bubble: { maxWidth: 350, padding: 12, borderRadius: moderateScale(12) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    marginTop: verticalScale(12),
  },
});
