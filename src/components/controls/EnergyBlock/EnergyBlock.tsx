import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/controls/Icon/Icon';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  energy?: number | string;
  /** Right after the energy. */
  text?: string;
  size?: number;
  iconRight?: boolean;
  displayIcon?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
};

/** An amount of energy in its pill. */
export function EnergyBlock({
  energy,
  text,
  size = 20,
  iconRight = false,
  displayIcon = true,
  containerStyles,
  textStyles,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const icon = displayIcon && <Icon name="energy" size={size} />;
  return (
    <View style={[styles.pill, containerStyles]}>
      {!iconRight && icon}
      <Text style={[styles.text, iconRight && styles.first, textStyles]}>
        {energy}
        {text}
      </Text>
      {iconRight && icon}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { backgroundEnergy, text } = themePalettes[theme];
  return StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: scale(8),
      paddingVertical: verticalScale(6),
      borderRadius: 50,
      backgroundColor: backgroundEnergy,
    },
    text: {
      ...font({ size: 14, height: 20, weight: '700' }),
      marginLeft: scale(6),
      paddingRight: scale(4),
      color: text.warning,
      textAlign: 'center',
    },
    first: { marginLeft: 0 },
  });
};
