import { useIsFocused } from '@react-navigation/native';
import { GET_MYSTERY_BOX_SALE_STATS } from '@/api/documents/market';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { lateNews } from '@/providers/loaders/lateNews';
import { useRecord } from '@/providers/loaders/useRecord';

/** The moment that was announced for a sale has come: the server may open it a little later. */
export const [noteSaleStart, useOnSaleStart] = lateNews();

/** How the sale of mystery boxes stands, fetched whenever its screen comes to the front. */
export function useMysteryBoxStatSale() {
  const { data, isLoading, isFailed, reload, visit } = useRecord(
    GET_MYSTERY_BOX_SALE_STATS,
    {},
    { isActive: useIsFocused(), onError: failure => errorsHandler(failure, true) },
  );
  useOnSaleStart(visit);
  return { statSaleData: data, statLoading: isLoading, statError: isFailed, statRefetch: reload };
}
