import Bnb from '@assets/coins/BNB.svg';
import Busd from '@assets/coins/BUSD.svg';
import StoreAndroid from '@assets/coins/STORE-android.svg';
import StoreDark from '@assets/coins/STORE-dark.svg';
import StoreLight from '@assets/coins/STORE-light.svg';
import Vzlv from '@assets/coins/VZLV.svg';
import Vzlvp from '@assets/coins/VZLVP.svg';
import Zlv from '@assets/coins/ZLV.svg';
import ZlvGold from '@assets/coins/ZLV_GOLD.svg';
import Zlvp from '@assets/coins/ZLVP.svg';
import { type FC, useEffect } from 'react';
import { iconSize } from '@/components/controls/Icon/Icon';
import { useTheme } from '@/theme/ThemeProvider';
import type { WalletCoin } from '@/utils/coins';
import { isAndroid, isWeb } from '@/utils/env';

type Drawing = FC<{ width: number; height: number }>;

const coins: Partial<Record<string, Drawing>> & Record<WalletCoin, Drawing> = {
  BNB: Bnb,
  BUSD: Busd,
  ZLV: Zlv,
  ZLV_GOLD: ZlvGold,
  ZLVP: Zlvp,
  VZLVP: Vzlvp,
  VZLV: Vzlv,
};

type Props = { slug: string; size?: number };

/** A coin or a balance by its name; "STORE" is a purchase in the phone's store, which a browser doesn't have. */
export function CoinIcon({ slug, size = iconSize.primary }: Props) {
  const { isLight } = useTheme();
  const isStore = slug === 'STORE';
  const Store = isAndroid ? StoreAndroid : isLight ? StoreLight : StoreDark;
  const Coin = isStore ? Store : coins[slug];
  const isUnknown = !Coin;

  useEffect(() => {
    if (isUnknown) Console.error(`No coin icon with slug ${slug} is available`);
  }, [isUnknown, slug]);

  return Coin && !(isStore && isWeb) ? <Coin width={size} height={size} /> : null;
}
