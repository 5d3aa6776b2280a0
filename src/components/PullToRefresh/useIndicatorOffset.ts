import { useEffect, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { isAndroid } from '@/utils/env';

const OUT_OF_SIGHT = -1000;

/** Takes Android's refresh spinner off the screen before the screen goes, which would carry it along. */
export function useIndicatorOffset(): number | undefined {
  const { addListener, goBack } = useNavigation();
  const [offset, setOffset] = useState<number>();

  useEffect(() => {
    if (!isAndroid || offset !== undefined) return;
    return addListener('beforeRemove', event => {
      if (event.data.action.type !== 'GO_BACK') return;
      event.preventDefault();
      setOffset(OUT_OF_SIGHT);
    });
  }, [offset]);

  useEffect(() => {
    if (offset !== undefined) goBack();
  }, [offset]);

  return offset;
}
