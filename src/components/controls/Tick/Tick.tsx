import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

/** The round mark of what can be chosen beside others. */
export function Tick({ isOn }: { isOn: boolean }) {
  const styles = useThemedStyles(createStyles);
  return <View style={[styles.circle, isOn && styles.on]}>{isOn && <Icon name="check" size={12} />}</View>;
}

const createStyles = (theme: ThemeName) => {
  const { radio } = themePalettes[theme];
  return StyleSheet.create({
    circle: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: 10,
      borderColor: radio.borderDefault,
      pointerEvents: 'none',
    },
    on: { borderColor: radio.borderActive },
  });
};
