import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { ThemedSpinner } from '@/components/controls/ThemedSpinner/ThemedSpinner';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesAlignCenter } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  title?: string;
  /** In place of the title. */
  titleComponent?: ReactNode;
  /** In place of the title, when there is no `titleComponent`. */
  children?: ReactNode;
  text?: string;
  /** On the right. */
  icon?: ReactNode;
  warningText?: string;
  /** Brings a button under the text. */
  onAdditionalButton?: () => void;
  additionalButtonTitle?: string;
  loading?: boolean;
  /** "opacity" is for coloured backgrounds. */
  type?: 'default' | 'opacity';
  containerStyle?: StyleProp<ViewStyle>;
};

/** Explains one thing: a title, a text and a picture. */
export function CardFeatureInfo({
  title,
  titleComponent,
  children,
  text,
  icon,
  warningText,
  onAdditionalButton,
  additionalButtonTitle,
  loading = false,
  type = 'default',
  containerStyle,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const isTinted = type === 'opacity';
  return (
    <View style={[styles.card, isTinted && styles.tinted, containerStyle]}>
      <View style={styles.row}>
        <View style={styles.column}>
          {titleComponent ??
            children ??
            (title ? <Text style={[styles.title, isTinted && styles.onColor]}>{title}</Text> : null)}
          {text ? <Text style={[styles.text, isTinted && styles.onColor]}>{text}</Text> : null}
        </View>
        {icon}
      </View>
      {onAdditionalButton && (
        <Button
          type="outline"
          size="md"
          title={additionalButtonTitle ?? t('general.BUTTONS.viewAll')}
          onPress={onAdditionalButton}
          debouncedPress
          isOneColor={isTinted}
        />
      )}
      {warningText ? <AlertCard text={warningText} /> : null}
      {loading && (
        <View style={StyleSheet.absoluteFill}>
          <ThemedSpinner loading size="large" containerStyle={stylesAlignCenter()} />
        </View>
      )}
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { border, fillPrimaryMinimal, text } = themePalettes[theme];
  return StyleSheet.create({
    card: {
      gap: verticalScale(16),
      padding: 16,
      borderWidth: 1,
      borderRadius: moderateScale(12),
      borderColor: border.primary,
    },
    tinted: { borderColor: 'transparent', backgroundColor: fillPrimaryMinimal },
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(16) },
    column: { flex: 1, gap: 4 },
    title: { ...font({ size: 16, height: 24, weight: '700' }), color: text.primary },
    text: { ...font({ size: 13, height: 18, weight: '400' }), color: text.secondary },
    onColor: { color: text.white },
  });
};
