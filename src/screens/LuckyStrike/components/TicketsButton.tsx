import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { verticalScale } from '@/theme/scaling';
import { ModalSecureHashSystem } from './ModalSecureHashSystem';

type Props = {
  numbers: readonly number[];
  /** Says how many they are. */
  title: string;
  /** Of the page. */
  color: string;
  disabled?: boolean;
  /** Shows them all. */
  onPress: () => void;
};

/** The player's tickets of a round. A single one is shown itself, with an explanation. */
export function TicketsButton({ numbers, title, color, disabled, onPress }: Props) {
  const code = useVisibleHook();
  const isSingle = numbers.length === 1;
  if (!numbers.length) return null;
  return (
    <>
      <Button
        type="outline"
        size="md"
        isOneColor
        title={isSingle ? `#${numbers[0]}` : title}
        iconName={isSingle ? ICON_NAMES.QUESTION : ICON_NAMES.ARROW_RIGHT_SECONDARY}
        iconSize={24}
        iconDirection="right"
        iconColor={color}
        textStyles={{ color }}
        disabled={disabled}
        debouncedPress
        onPress={isSingle ? code.open : onPress}
        containerStyle={{ alignSelf: 'center', marginBottom: verticalScale(24) }}
      />
      <ModalSecureHashSystem isVisible={code.isVisible} onClose={code.close} />
    </>
  );
}
