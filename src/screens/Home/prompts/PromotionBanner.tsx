import { Pressable } from 'react-native';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import type { Promotion } from './promotions';

type Props = { promotion: Promotion; onPress: () => void };

export function PromotionBanner({ promotion, onPress }: Props) {
  const { onClick, disabled } = usePreventDoubleClick(onPress, 3000);
  return (
    <Pressable role="button" disabled={disabled} onPress={onClick} style={({ pressed }) => pressed && { opacity: 0.9 }}>
      {promotion.banner}
    </Pressable>
  );
}
