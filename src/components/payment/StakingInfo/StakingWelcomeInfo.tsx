import Calendar from '@assets/scenes/staking-boost-calculation.svg';
import Picture from '@assets/scenes/staking-welcome.svg';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Icon } from '@/components/controls/Icon/Icon';
import { useTexts } from '@/i18n/useTexts';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';

/** What a player gets for locked coins. */
export function StakingWelcomeInfo() {
  const { t } = useTexts();
  const most = useStaking().stakingPlans?.at(-1)?.plan.maxBoostRewardPercentage;
  const text = 'staking.welcomeScreen';
  return (
    <View style={styles.column}>
      {Boolean(most) && (
        <View style={styles.header}>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            title={t(`${text}.headerTitleStart`)}
            additionalTitle={t(`${text}.headerTitleCenter`, { number: most })}
            text={t(`${text}.headerText`)}
          />
        </View>
      )}
      <CardFeatureInfo
        title={t(`${text}.calculation.title`)}
        text={t(`${text}.calculation.text`)}
        warningText={t(`${text}.calculation.alert`)}
        icon={<Calendar />}
      />
      <CardFeatureInfo
        title={t(`${text}.stake.title`)}
        text={t(`${text}.stake.text`)}
        icon={<CoinIcon slug={Coin.vzlvp} size={48} />}
      />
      <CardFeatureInfo
        title={t(`${text}.lock.title`)}
        text={t(`${text}.lock.text`)}
        icon={<Icon name="lockFill" size={48} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: verticalScale(12), paddingHorizontal: scale(20), paddingBottom: verticalScale(20) },
  header: { marginBottom: verticalScale(4) }, // with the gap, 16
});
