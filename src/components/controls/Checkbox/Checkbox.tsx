import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useChoicePress } from '@/hooks/useChoicePress';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  label?: string;
  enabled?: boolean;
  onPress?: () => void;
  customStyles?: StyleProp<ViewStyle>;
};

export function Checkbox({ label, enabled = false, onPress, customStyles }: Props) {
  const styles = useThemedStyles(createStyles);
  const tick = useChoicePress(onPress);
  return (
    <Touchable
      role="checkbox"
      aria-checked={enabled}
      aria-label={label}
      onPress={tick}
      style={[styles.row, customStyles]}
    >
      <View style={[styles.box, enabled && styles.ticked]}>{enabled && <Icon name="check" />}</View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { checkBox, text } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    box: {
      width: scale(20),
      height: scale(20),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: moderateScale(4),
      borderWidth: 1,
      borderColor: checkBox.disabled.border,
      backgroundColor: checkBox.disabled.background,
    },
    ticked: { borderColor: checkBox.enabled.border, backgroundColor: checkBox.enabled.background },
    label: { ...font({ size: 14, height: 20, weight: '600' }), flex: 1, marginLeft: scale(8), color: text.primary },
  });
};
