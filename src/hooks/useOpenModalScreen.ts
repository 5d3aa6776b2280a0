import { useRef } from 'react';
import type { RouteName } from '@/navigation/routes';
import { waitForModal, waitForNavigation } from '@/utils/delays';
import { useNavigation } from './useNavigation';
import { useOnFocus } from './useOnFocus';

type Options = { modalClose?: () => void; modalOpen?: () => void };

/** Opens a screen from a sheet, which makes room for it and is there again when the player comes back. */
export function useOpenModalScreen({ modalClose, modalOpen }: Options) {
  const { push, isFocused } = useNavigation();
  const isAway = useRef(false);

  useOnFocus(() => {
    if (!isAway.current) return;
    let isHere = true;
    void waitForNavigation().then(() => {
      if (!isHere) return;
      isAway.current = false;
      modalOpen?.();
    });
    return () => {
      isHere = false;
    };
  });

  return {
    handleOpenModalScreen: (async (route: RouteName, params?: object) => {
      modalClose?.();
      await waitForModal();
      if (!isFocused()) return;
      push(route, params as never);
      isAway.current = true;
    }) as <Name extends RouteName>(...args: Parameters<typeof push<Name>>) => Promise<void>,
  };
}
