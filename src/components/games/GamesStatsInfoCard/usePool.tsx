import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { statisticsFormatter } from '@/utils/numbers';
import { priceString } from '@/utils/prices';

/** What a `GamesStatsInfoCard` shows of a pool or a turnover: `<GamesStatsInfoCard {...usePool(wei)} title={…} />` */
export function usePool(amountWei: string | null | undefined) {
  const { priceInUsd } = useRates();
  const { value } = balanceFromWei(amountWei);
  return {
    icon: <CoinIcon slug={Coin.vzlv} size={32} />,
    amount: priceString(statisticsFormatter(Number(value)), Coin.vzlv),
    usd: priceInUsd(Coin.zlv, value),
  };
}
