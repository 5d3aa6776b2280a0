import type { ReactNode } from 'react';
import type { Rank } from '@/api/types';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  mintBonus: NonNullable<Rank['mintBonus']>;
  icon: ReactNode;
  /** Each of the two has its own words for it. */
  screen: 'BonusMintRanksDetailedInfoScreen' | 'BonusMintRanksCarouselScreen';
};

/** How much a mint brings on top, and how long it stays locked. */
export function BonusCards({ mintBonus, icon, screen }: Props) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  const amount = balanceFromWei(mintBonus.zlvpAmountWei).valueLong;
  return (
    <>
      <CardFeatureInfo
        title={t(`MintBonusScreen.${screen}.features.bonus.key`, {
          amount,
          dollarValue: priceInUsd(Coin.zlvp, amount),
        })}
        text={t(`MintBonusScreen.${screen}.features.bonus.value`)}
        icon={icon}
      />
      <CardFeatureInfo
        title={t(`MintBonusScreen.${screen}.features.lock.key`, {
          days: mintBonus.lockedPeriodDays,
        })}
        text={t(`MintBonusScreen.${screen}.features.lock.value`)}
        icon={<Icon name="lockFill" size={48} />}
      />
    </>
  );
}
