import { type ReactNode, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon, type IconColor } from '@/components/controls/Icon/Icon';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { useTexts } from '@/i18n/useTexts';

const PRESS_TIME = 300;

type Props = {
  /** What it explains, for a screen reader; with an `icon`, what that says. */
  about?: string;
  /** Shown in a bubble when the icon is pressed. */
  tooltipContent?: ReactNode;
  /** After so many ms the bubble closes itself. */
  timeout?: number;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** In place of the question mark. */
  icon?: ReactNode;
  iconColor?: IconColor;
  iconSize?: number;
  disabled?: boolean;
  /** Shows the bubble from outside; `setIsTooltipOpened` is told when it closes. */
  isOpened?: boolean;
  setIsTooltipOpened?: (value: boolean) => void;
};

/** The question mark beside a figure or a title. */
export function InfoIcon({
  about,
  tooltipContent,
  timeout = 5000,
  onPress,
  containerStyle,
  icon,
  iconColor = '#818598',
  iconSize = 24,
  disabled = false,
  isOpened = false,
  setIsTooltipOpened,
}: Props) {
  const { t } = useTexts();
  const [isPressed, setIsPressed] = useState(false);
  const closedAt = useRef(-Infinity);
  const button = (
    <Touchable
      aria-label={icon ? about : [about, t('general.howItWorks')].filter(Boolean).join(': ')}
      disabled={disabled}
      hitSlop={8}
      onPress={() => {
        // The press that has just closed the bubble doesn't open it again.
        if (performance.now() - closedAt.current > PRESS_TIME) setIsPressed(true);
        onPress?.();
      }}
      style={containerStyle}
    >
      {icon ?? <Icon name="question" color={iconColor} size={iconSize} />}
    </Touchable>
  );
  if (!tooltipContent) return button;
  return (
    <Tooltip
      text={tooltipContent}
      timeout={timeout}
      isVisible={isPressed || isOpened}
      onClose={() => {
        closedAt.current = performance.now();
        setIsPressed(false);
        setIsTooltipOpened?.(false);
      }}
    >
      {button}
    </Tooltip>
  );
}
