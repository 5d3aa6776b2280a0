/*
 * Draws a chip with a title and a small cross, and reports a press on the cross to its parent. It
 * removes nothing itself: the chip goes away when the parent stops rendering it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useHaptic } from '@/hooks/useHaptic';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** A filter in force; its cross takes it back. */
export function FilterItem({ title, onPress }: { title: string; onPress: () => void }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { triggerLight } = useHaptic();
  // The title doesn't react to a press, just the cross. Around an icon of 12, a `hitSlop` of 12
  // per side gives a target of about 12 + 12 + 12 = 36. The spoken label includes the title, since
  // several chips side by side would otherwise read the same.
  return (
    <View style={styles.chip}>
      <Text style={styles.title}>{title}</Text>
      <Touchable
        aria-label={`${t('general.BUTTONS.clear')}: ${title}`}
        hitSlop={12}
        onPress={() => {
          void triggerLight();
          onPress();
        }}
      >
        <Icon name="close" size={12} color="accent" />
      </Touchable>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { backgroundSelectable, border, text } = themePalettes[theme];
  return StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(8),
      paddingHorizontal: scale(12),
      paddingVertical: verticalScale(6),
      borderWidth: 1,
      borderRadius: 100,
      borderColor: border.accent,
      backgroundColor: backgroundSelectable,
    },
    title: { ...font({ size: 13, height: 18, weight: '600' }), color: text.primary },
  });
};
