import type { ComponentProps, ReactNode } from 'react';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { FlowStepIndicator } from '@/components/controls/FlowStepIndicator/FlowStepIndicator';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';

type Props = {
  title: string;
  /** The first step closes the flow, the others lead one step back. */
  icon?: 'close' | 'leftArrow';
  onBack?: () => void;
  step?: ComponentProps<typeof FlowStepIndicator>;
  children: ReactNode;
  /** The main action, and what stands under it. */
  button?: Omit<ComponentProps<typeof ButtonsBottom>, 'safe'>;
};

/** The frame of the staking screens. */
export function StakingPage({ title, icon = 'leftArrow', onBack, step, children, button }: Props) {
  return (
    <Page>
      <NavigationBar filled={false} backIcon={icon} onBack={onBack} title={title} needTail={false} />
      {step && <FlowStepIndicator {...step} />}
      {children}
      {button && <ButtonsBottom safe {...button} />}
    </Page>
  );
}
