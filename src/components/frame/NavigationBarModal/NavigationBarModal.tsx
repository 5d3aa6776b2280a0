import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES, type IconName } from '@/components/controls/Icon/Icon';
import { useNavigation } from '@/hooks/useNavigation';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  iconName?: IconName;
  title?: string;
  onBack?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  isOneColor?: boolean;
};

/** The header of screens that lie over others. */
export function NavigationBarModal({
  iconName = ICON_NAMES.ARROW_LEFT,
  title,
  onBack,
  containerStyle,
  titleStyle,
  isOneColor,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { goBack } = useNavigation();
  return (
    <View style={[styles.bar, containerStyle]}>
      <Button
        type="outline"
        size="md"
        iconName={iconName}
        debouncedPress
        isOneColor={isOneColor}
        onPress={onBack ?? goBack}
      />
      {title ? (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      ) : null}
    </View>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: scale(20),
      paddingTop: verticalScale(16),
      paddingBottom: verticalScale(20),
    },
    title: {
      ...font({ size: 16, height: 24, weight: '700' }),
      flex: 1,
      // As wide as the button, so that the title stands in the middle of the screen.
      marginRight: scale(32),
      paddingHorizontal: scale(8),
      textAlign: 'center',
      color: themePalettes[theme].text.primary,
    },
  });
