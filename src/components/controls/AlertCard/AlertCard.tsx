import Triangle from '@assets/icons/alert-warning.svg';
import Clock from '@assets/icons/tag-time.svg';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button, type ButtonType } from '@/components/controls/Button/Button';
import { Icon, type IconColor, type IconName } from '@/components/controls/Icon/Icon';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale, scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

export type AlertCardType = 'error' | 'exclamation' | 'warning' | 'time' | 'success';

type Props = {
  type?: AlertCardType;
  text?: ReactNode;
  textStyles?: StyleProp<TextStyle>;
  withIcon?: boolean;
  iconSize?: number;
  /** After the picture. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Makes the whole card a button and marks it with a question mark. */
  onPress?: () => void;
  actionButtonIcon?: IconName;
  onAction?: () => void;
  actionButtonType?: ButtonType;
  actionButtonIconSize?: number;
  actionButtonIconColor?: IconColor;
};

/** A coloured notice. */
export function AlertCard({
  type = 'warning',
  text,
  textStyles,
  withIcon = true,
  iconSize = 20,
  children,
  containerStyle,
  onPress,
  actionButtonIcon,
  onAction,
  actionButtonType = 'outline',
  actionButtonIconSize,
  actionButtonIconColor,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { color, backgroundColor } = styles[type];
  const pictures: Record<AlertCardType, ReactNode> = {
    error: <Icon name="cancelRound" size={iconSize} color={color} />,
    exclamation: <Icon name="error" size={iconSize} />,
    warning: <Triangle width={iconSize} height={iconSize} />,
    time: <Clock width={iconSize} height={iconSize} color={color} />,
    success: <Icon name="success" size={iconSize} color={color} />,
  };
  const content = (
    <>
      {withIcon && pictures[type]}
      {children}
      {typeof text === 'string' && <Text style={[styles.text, { color }, textStyles]}>{text}</Text>}
      {onPress && (
        <View style={styles.mark}>
          <Icon name="question" size={iconSize} color={color} />
        </View>
      )}
      {actionButtonIcon && (
        <Button
          size="md"
          type={actionButtonType}
          iconName={actionButtonIcon}
          iconSize={actionButtonIconSize}
          iconColor={actionButtonIconColor}
          aria-label={typeof text === 'string' ? text : undefined}
          debouncedPress
          onPress={onAction}
          containerStyle={styles.action}
        />
      )}
    </>
  );
  const card = [styles.card, { backgroundColor }, containerStyle];
  if (!onPress) return <View style={card}>{content}</View>;
  return (
    <Touchable
      // One button can't hold another.
      role={actionButtonIcon ? undefined : 'button'}
      onPress={onPress}
      style={card}
    >
      {content}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text, backgroundCritical, backgroundWarning, backgroundSuccess } = themePalettes[theme];
  return StyleSheet.create({
    ...StyleSheet.create({
      card: {
        flexDirection: 'row',
        alignItems: 'center',
        padding: scale(12),
        borderRadius: moderateScale(8),
      },
      text: { ...font({ size: 13 }), flexShrink: 1, paddingLeft: 7 },
      mark: { marginLeft: scale(4) },
      action: { marginLeft: scale(12) },
    }),
    error: { color: text.critical, backgroundColor: backgroundCritical },
    exclamation: { color: text.critical, backgroundColor: backgroundCritical },
    warning: { color: text.warning, backgroundColor: backgroundWarning },
    time: { color: text.warning, backgroundColor: backgroundWarning },
    success: { color: text.accent, backgroundColor: backgroundSuccess },
  });
};
