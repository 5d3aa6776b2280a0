import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  label: string;
  isRequired?: boolean;
  placeHolder?: string;
  /** Nothing is chosen while this is empty. */
  selectedItem?: string;
  /** Drawn in place of the chosen text. */
  children?: ReactNode;
  /** Stands in the arrow's place. */
  end?: ReactNode;
  /** The choices are on their way. */
  loading?: boolean;
  onPress: () => void;
  /** The sheet that the press opens. */
  modal: ReactNode;
};

/** A field of a form that is filled from a sheet. */
export function SelectorV2({
  label,
  isRequired = false,
  placeHolder,
  selectedItem,
  children,
  end,
  loading = false,
  onPress,
  modal,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const [isPressed, setIsPressed] = useState(false);
  return (
    <View>
      <Text style={styles.label}>
        {label}
        {isRequired && <Text style={styles.star}> *</Text>}
      </Text>
      <View style={[styles.box, isPressed && styles.pressed]}>
        {/* Lies under the content, which may have buttons of its own. */}
        <Pressable
          role="button"
          aria-label={label}
          aria-haspopup="dialog"
          aria-busy={loading}
          disabled={loading}
          onPress={onPress}
          onPressIn={() => setIsPressed(true)}
          onPressOut={() => setIsPressed(false)}
          style={styles.opener}
        />
        {selectedItem && children ? (
          children
        ) : (
          <Text numberOfLines={1} style={[styles.value, !selectedItem && styles.placeholder]}>
            {selectedItem || placeHolder}
          </Text>
        )}
        {end ?? (
          <View style={styles.arrow}>
            <Icon name={ICON_NAMES.ARROW_DROP_DOWN} size={20} color="secondary" />
          </View>
        )}
        {loading && <ThemedSpinner loading containerStyle={styles.spinner} />}
      </View>
      {modal}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, inputBackground, text } = themePalettes[theme];
  return StyleSheet.create({
    label: {
      ...font({ size: 14, height: 20, weight: '600' }),
      marginBottom: verticalScale(6),
      color: text.primary,
    },
    star: { color: text.critical },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: scale(12),
      minHeight: verticalScale(48),
      paddingHorizontal: scale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
      backgroundColor: inputBackground,
    },
    pressed: { opacity: 0.8 },
    opener: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(12) },
    value: { ...font({ size: 15, height: 22 }), flex: 1, color: text.primary, pointerEvents: 'none' },
    placeholder: { color: text.secondary },
    arrow: { marginLeft: 'auto', pointerEvents: 'none' },
    spinner: { ...StyleSheet.absoluteFill, borderRadius: moderateScale(12), backgroundColor: inputBackground },
  });
};
