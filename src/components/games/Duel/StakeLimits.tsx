import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { useTexts } from '@/i18n/useTexts';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import type { DuelRules } from './duel';

/** How little can be staked, and how much. */
export function StakeLimits({ rules }: { rules: DuelRules | null }) {
  const { t } = useTexts();
  if (!rules) return null;
  const write = (wei: string) => priceString(balanceFromWei(wei).valueLong, Coin.vzlv);
  const { minWei, maxWei } = rules;
  return (
    <CardFeatureInfo
      icon={<CoinIcon slug={Coin.vzlv} size={48} />}
      title={
        maxWei
          ? t('HomeScreen.MaxMinimalBetFeature.title', { min: write(minWei), max: write(maxWei) })
          : t('HomeScreen.minimalBet.title', { amount: write(minWei) })
      }
      text={t(maxWei ? 'HomeScreen.MaxMinimalBetFeature.text' : 'HomeScreen.minimalBet.text')}
    />
  );
}
