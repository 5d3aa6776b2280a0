import type { ComponentProps } from 'react';
import { Animation, type AnimationProps } from '@/components/controls/Animation/Animation';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';

type Props = ComponentProps<typeof CustomModal> & Pick<AnimationProps, 'animation'>;

/** A dialog about the whole app: no open sheet and no native modal screen keeps it from showing. */
export const OverlayModal = ({ animation, ...dialog }: Props) => (
  <CustomModal
    {...dialog}
    icon={<Animation animation={animation} style={{ width: 180, left: animation === 'maintenance' ? 10 : 0 }} />}
    useFullScreenOverlay
  />
);
