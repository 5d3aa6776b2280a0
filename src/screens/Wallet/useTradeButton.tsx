/*
 * Gives a trade button its press handler and the modal for when there is nothing to swap. The
 * caller has to render renderUnavailable, or a press without trade tokens shows nothing.
 */
import { ModalMainnet } from '@/components/payment/ModalMainnet/ModalMainnet';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { getWebAppLinkTrade } from '@/navigation/links';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { useTrade } from '@/providers/TradeProvider/TradeProvider';
import type { CoinBalance } from '@/utils/coins';

/** Where "Trade" leads: to the swap, on iOS to the web app's, or to the note that nothing can be swapped yet. */
export function useTradeButton(balance?: CoinBalance, leave?: () => Promise<unknown>) {
  const { isTradeAvailable } = useConfig();
  const { tradeTokens } = useTrade();
  const { navigateToTrade } = useNavigation();
  const unavailable = useVisibleHook();
  return {
    // The order counts: missing tokens win over the link to the web app. Only the way to the swap
    // calls leave, and it waits for it; if leave rejects, the navigation doesn't happen.
    async onTradePress() {
      if (tradeTokens.length === 0) return unavailable.open();
      if (!isTradeAvailable) return openUrlOrShowError(await getWebAppLinkTrade());
      await leave?.();
      navigateToTrade(balance && { balance });
    },
    renderUnavailable: () => <ModalMainnet isVisible={unavailable.isVisible} onClose={unavailable.close} />,
  };
}
