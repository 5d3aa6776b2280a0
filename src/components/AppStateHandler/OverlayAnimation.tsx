import { Animation, type AnimationProps } from '@/components/Animation/Animation';

type Props = Pick<AnimationProps, 'animation'> & { isShifted?: boolean };

export const OverlayAnimation = ({ animation, isShifted = false }: Props) => (
  <Animation animation={animation} style={{ width: 180, left: isShifted ? 10 : 0 }} />
);
