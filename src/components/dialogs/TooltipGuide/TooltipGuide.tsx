import { type ReactNode, useState } from 'react';
import { Tooltip } from '@/components/controls/Tooltip/Tooltip';
import { useIsInFront } from '@/hooks/useIsInFront';
import { usePromptMark } from '@/hooks/useShowBanner';
import { useCountedAsDialog } from '@/providers/ModalProvider/ModalProvider';

type Props = {
  /** The control that the bubble explains. */
  children: ReactNode;
  content?: ReactNode;
  showKey: string;
  /** False as long as it would come too early. */
  shouldShow?: boolean;
  placement?: 'top' | 'bottom';
  /** After so many ms it closes by itself; 0 leaves that to the player. */
  timeout?: number;
};

/** Explains a control to each player once. */
export function TooltipGuide({ children, content, showKey, shouldShow = true, placement, timeout = 0 }: Props) {
  const isInFront = useIsInFront();
  const { isDue, markAsShown } = usePromptMark(showKey, shouldShow && isInFront);
  const [hasOpened, setHasOpened] = useState(false);
  if (isDue && !hasOpened) setHasOpened(true);
  const isOpen = hasOpened && isInFront; // it waits for who has left without a press

  useCountedAsDialog(isOpen);

  const close = () => {
    setHasOpened(false);
    markAsShown();
  };
  return (
    <Tooltip text={content} isVisible={isOpen} onClose={close} placement={placement} timeout={timeout}>
      {children}
    </Tooltip>
  );
}
