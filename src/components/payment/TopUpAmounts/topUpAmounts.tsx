import Vzlv1K from '@assets/scenes/vzlv1k.svg';
import Vzlv5K from '@assets/scenes/vzlv5k.svg';
import Vzlv10K from '@assets/scenes/vzlv10k.svg';
import Vzlv50K from '@assets/scenes/vzlv50k.svg';
import Vzlv100 from '@assets/scenes/vzlv100.svg';
import Vzlv500 from '@assets/scenes/vzlv500.svg';
import type { QuickAmount } from '@/components/controls/AmountField/AmountField';
import { Coin } from '@/utils/coins';

const entry = (amount: string, text: string, Picture: typeof Vzlv100): QuickAmount => ({
  amount,
  title: `${text} ${Coin.vzlv}`,
  picture: <Picture width={32} height={32} />,
});

/** What players take at one press, of the gaming balance or for it: the `quickAmounts` of an `AmountField`. */
export const VZLV_TOP_UP_ARRAY = [
  entry('100', '100', Vzlv100),
  entry('500', '500', Vzlv500),
  entry('1000', '1K', Vzlv1K),
  entry('5000', '5K', Vzlv5K),
  entry('10000', '10K', Vzlv10K),
  entry('50000', '50K', Vzlv50K),
];
