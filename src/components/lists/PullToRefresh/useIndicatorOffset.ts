import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { isAndroid } from '@/utils/env';

const OUT_OF_SIGHT = -1000;

/** Takes Android's refresh spinner off the screen before the screen goes, which would carry it along. */
export function useIndicatorOffset(): number | undefined {
  const { addListener, goBack } = useNavigation();
  const [offset, setOffset] = useState<number>();

  const listen = useEffectEvent(addListener);
  useEffect(() => {
    if (!isAndroid || offset !== undefined) return;
    return listen('beforeRemove', event => {
      if (event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      setOffset(OUT_OF_SIGHT);
    });
  }, [offset]);

  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (offset !== undefined) leave();
  }, [offset]);

  return offset;
}
