import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  title: string;
  text: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Opens the body of a step of the mint flow. */
export function MintHeaderText({ title, text, containerStyle, titleStyle, textStyle }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={[styles.block, containerStyle]}>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    block: { marginTop: verticalScale(8), marginBottom: verticalScale(20), marginHorizontal: scale(20) },
    title: { ...font({ size: 22, height: 28, weight: '700' }), marginBottom: verticalScale(8), color: text.primary },
    text: { ...font({ size: 15, height: 22 }), letterSpacing: 0.16, color: text.secondary },
  });
};
