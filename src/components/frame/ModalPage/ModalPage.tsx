import type { ComponentProps, ReactNode } from 'react';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { Page } from '@/components/frame/Page/Page';
import { useNavigationListeners } from '@/hooks/useNavigationListeners';
import { stylesModalNavigationFix } from '@/theme/styles';

type Props = Pick<ComponentProps<typeof NavigationBarModal>, 'iconName' | 'title' | 'onBack'> &
  Pick<ComponentProps<typeof Page>, 'safe'> & { children: ReactNode };

/** The frame of a screen that lies over others. */
export function ModalPage({ iconName = 'close', title, onBack, safe, children }: Props) {
  useNavigationListeners();
  return (
    <Page safe={safe} style={stylesModalNavigationFix()}>
      <NavigationBarModal iconName={iconName} title={title} onBack={onBack} />
      {children}
    </Page>
  );
}
