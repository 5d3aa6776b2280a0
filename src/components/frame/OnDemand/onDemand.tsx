import { type ComponentType, useEffect, useState } from 'react';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { inTurn } from '@/utils/inTurn';

const PAUSE = 10_000;
/** What shows by itself comes before the sheets that a player may open. */
const LATER = 1000;

/**
 * A part of a screen that isn't seen at first, such as a sheet. Its code comes in an idle moment after the app's start,
 * or when the sheet is opened, and until then it draws nothing:
 *
 *     const ModalGame = onDemand(async () => (await import('./ModalGame')).ModalGame);
 */
export function onDemand<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  let part: ComponentType<Props> | undefined;
  return function OnDemand(props: Props) {
    const { isSplashAnimationComplete } = useAppLoading();
    const [Part, setPart] = useState(() => part);
    const isNeeded = isSplashAnimationComplete && !Part;
    const isSheet = 'isVisible' in props;
    const isAwaited = isSheet && Boolean(props.isVisible);

    useEffect(() => {
      if (!isNeeded) return;
      let timer: ReturnType<typeof setTimeout> | undefined;
      let isCurrent = true;
      const fetch = () =>
        (isAwaited ? load() : inTurn(load)).then(
          loaded => {
            part = loaded;
            if (isCurrent) setPart(() => loaded);
          },
          (failure: unknown) => {
            errorsHandler(failure);
            if (isCurrent) timer = setTimeout(fetch, PAUSE);
          },
        );
      if (isSheet && !isAwaited) timer = setTimeout(fetch, LATER);
      else void fetch();
      return () => {
        isCurrent = false;
        clearTimeout(timer);
      };
    }, [isNeeded, isSheet, isAwaited]);

    return Part ? <Part {...props} /> : null;
  };
}
