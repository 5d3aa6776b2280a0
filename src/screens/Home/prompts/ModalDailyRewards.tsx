import Bonus from '@assets/scenes/home-rewards-bonus.svg';
import Locked from '@assets/scenes/home-rewards-locked.svg';
import { DAILY_REWARD_STATUS } from '@/api/enums';
import { Animation } from '@/components/controls/Animation/Animation';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { useRates } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';
import { priceStringWithUSD } from '@/utils/prices';
import { CardFeatureInfoButton } from './CardFeatureInfoButton';
import { splitReward } from './splitReward';
import type { RewardsNews } from './useDailyRewards';

type Props = RewardsNews & { isVisible: boolean; onClose: () => void };

/** Announces what came into the player's balances, and leads there. */
export function ModalDailyRewards({ status, reward, bonus, isVisible, onClose }: Props) {
  const { t } = useTexts();
  const { navigateToRewards, navigateToGaming } = useNavigation();
  const { priceInUsd } = useRates();
  if (status === DAILY_REWARD_STATUS.Unknown) return null;

  const closeAnd = (next: () => void) => () => {
    onClose();
    next();
  };
  const amounts = splitReward(reward);
  const isPartLocked = amounts.availableAmount !== amounts.totalAmount;
  const rewardCard = {
    title: t('ModalDailyRewards.dailyReward.title', amounts),
    text: t('ModalDailyRewards.dailyReward.text', amounts),
    icon: <CoinIcon slug={Coin.vzlvp} size={48} />,
  };
  const amount = priceStringWithUSD(priceInUsd, bonus?.zlvAmountWei, Coin.vzlv, Coin.zlv);
  const bonusCard = {
    title: t('pvpBonus.pvpBonusModal.features.bonus.title', { amount }),
    text: t('pvpBonus.pvpBonusModal.features.bonus.text'),
    icon: <Bonus />,
  };
  const isDaily = status === DAILY_REWARD_STATUS.Daily;
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="100%"
      picture={<Animation animation="money" style={{ width: 200 }} />}
      title={t(`ModalDailyRewards.${status}.title`)}
      text={t(`ModalDailyRewards.${status}.text`)}
      buttons={
        status !== DAILY_REWARD_STATUS.Both && (
          <ButtonsBottom
            safe
            title={t('general.BUTTONS.goToWallet')}
            onPress={closeAnd(isDaily ? navigateToRewards : navigateToGaming)}
          />
        )
      }
    >
      {status === DAILY_REWARD_STATUS.Both && (
        <>
          <CardFeatureInfoButton
            {...rewardCard}
            warningText={isPartLocked ? t('howToClaimOnButton.alert') : undefined}
            onPress={closeAnd(navigateToRewards)}
          />
          <CardFeatureInfoButton {...bonusCard} onPress={closeAnd(navigateToGaming)} />
        </>
      )}
      {isDaily && (
        <>
          <CardFeatureInfo {...rewardCard} />
          {isPartLocked && (
            <CardFeatureInfo
              title={t('ModalDailyRewards.unlocks.title')}
              text={t('ModalDailyRewards.unlocks.text', amounts)}
              icon={<Locked />}
            />
          )}
        </>
      )}
      {status === DAILY_REWARD_STATUS.Bonus && <CardFeatureInfo {...bonusCard} />}
    </ExplanationSheet>
  );
}
