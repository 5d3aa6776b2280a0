import type { ComponentProps } from 'react';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { PressableCard } from '@/components/controls/PressableCard/PressableCard';

type Props = Pick<ComponentProps<typeof CardFeatureInfo>, 'title' | 'text' | 'icon' | 'warningText'> & {
  onPress: () => void;
};

/** A card that explains one thing, and leads to it. */
export function CardFeatureInfoButton({ onPress, ...info }: Props) {
  return (
    <PressableCard debouncedPress onPress={onPress} style={{ borderWidth: 0 }}>
      <CardFeatureInfo {...info} />
    </PressableCard>
  );
}
