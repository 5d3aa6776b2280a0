import type { ReactNode } from 'react';
import { NavigationBarModal } from '@/components/frame/NavigationBarModal/NavigationBarModal';
import { Page } from '@/components/frame/Page/Page';
import { stylesModalNavigationFix } from '@/theme/styles';

type Props = { title?: string; onBack?: () => void; children: ReactNode };

/** The frame of a screen that lies over others. */
export function ModalPage({ title, onBack, children }: Props) {
  return (
    <Page style={stylesModalNavigationFix()}>
      <NavigationBarModal iconName="close" title={title} onBack={onBack} />
      {children}
    </Page>
  );
}
