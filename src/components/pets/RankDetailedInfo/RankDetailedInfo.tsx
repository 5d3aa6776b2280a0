/*
 * Explains a rank through a heading and four cards: the reward, the share of it that is locked,
 * the consumption and the age limit. The figures come in as props, and only the dollar values are
 * worked out here, from the rates of the wallet provider. One loading flag goes to all four cards,
 * while the heading is shown regardless. The titles are built even during loading, so the amounts
 * have to be strings by then.
 */
import MaxAge from '@assets/scenes/rank-max-age.svg';
import { View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { FREE_RANK } from '@/providers/RankProvider/ranks';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';

const ICON_SIZE = 44;

type Props = {
  title: string;
  text: string;
  /**
   * Only picks the warning under the reward: FREE_RANK has its own, and another slug, or none,
   * gets the general one.
   */
  rankSlug?: string;
  /** The figures are on their way. */
  featureLoading?: boolean;
  // What `rankFigures(rank)` gives:
  reward: string;
  /** In percent. */
  rate?: number;
  /**
   * An amount of Coin.zlvp, like reward; both are formatted and turned into dollars in the same
   * way.
   */
  unlockReward: string;
  /**
   * Put into its title as it is, without priceString.
   */
  consumption: string;
  /**
   * Shown as 0 when left out, just as rate is.
   */
  maxAge?: number;
};

/** What a rank gives a pet, and takes. */
export function RankDetailedInfo({
  title,
  text,
  rankSlug,
  featureLoading,
  reward,
  rate = 0,
  unlockReward,
  consumption,
  maxAge = 0,
}: Props) {
  const { t } = useTexts();
  const { priceInUsd } = useRates();
  // Adds the brackets and the dollar sign, so a translation gets them within usd: if priceInUsd
  // gives 1.5, that is ($1.5).
  const inDollars = (amount: string) => `($${priceInUsd(Coin.zlvp, amount)})`;
  return (
    <View style={{ gap: verticalScale(16) }}>
      <BlockHeader type="emptyState" title={title} text={text} />
      <CardFeatureInfo
        loading={featureLoading}
        title={t('ranks.rankDetailedInfo.reward.title', {
          reward: priceString(reward, Coin.zlvp),
          usd: inDollars(reward),
        })}
        text={t('ranks.rankDetailedInfo.reward.text')}
        icon={<CoinIcon slug={Coin.zlvp} size={ICON_SIZE} />}
        warningText={t(
          rankSlug === FREE_RANK
            ? 'ranks.rankDetailedInfo.reward.warningFree'
            : 'ranks.rankDetailedInfo.reward.warning',
        )}
      />
      <CardFeatureInfo
        loading={featureLoading}
        title={t('ranks.rankDetailedInfo.rate.title', {
          reward: priceString(unlockReward, Coin.zlvp),
          rate: `${rate}%`,
          usd: inDollars(unlockReward),
        })}
        text={t('ranks.rankDetailedInfo.rate.text', { percent: rate })}
        icon={<Icon name="lockFill" size={ICON_SIZE} />}
        warningText={t('ranks.rankDetailedInfo.rate.alert')}
      />
      <CardFeatureInfo
        loading={featureLoading}
        title={t('ranks.rankDetailedInfo.consumption.title', { consumption })}
        text={t('ranks.rankDetailedInfo.consumption.text')}
        icon={<Icon name="health" size={ICON_SIZE} />}
      />
      <CardFeatureInfo
        loading={featureLoading}
        title={t('ranks.rankDetailedInfo.age.title', { maxAge })}
        text={t('ranks.rankDetailedInfo.age.text')}
        icon={<MaxAge width={ICON_SIZE} height={ICON_SIZE} />}
        warningText={t('ranks.rankDetailedInfo.age.alert')}
      />
    </View>
  );
}
