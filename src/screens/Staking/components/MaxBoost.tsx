import Needle from '@assets/scenes/staking-boost.svg';
import Picture from '@assets/scenes/staking-max-boost.svg';
import type { StakingPlanRequirement } from '@/api/types';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CardFeatureInfo } from '@/components/controls/CardFeatureInfo/CardFeatureInfo';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

type Props = {
  requirement: StakingPlanRequirement;
  /** The player takes the amount. */
  onTake: (amount: string) => void;
};

/** Offers the amount that brings the plan's highest boost, while more would raise it. */
export function MaxBoost({ requirement: { plan, additionalZlvpAmountWeiStake: rest }, onTake }: Props) {
  const { t } = useTexts();
  const sheet = useVisibleHook();
  if (rest === '0') return null;
  const amount = balanceFromWei(rest).valueLong;
  const values = { amount, coin: Coin.zlvp, boost: plan.maxBoostRewardPercentage };
  const text = 'staking.coinsInputScreen.maxBoostModal';
  return (
    <>
      <Button
        type="outline"
        size="md"
        title={t('staking.coinsInputScreen.maxBoost', values)}
        iconName="question"
        iconDirection="right"
        onPress={sheet.open}
        containerStyle={{ alignSelf: 'center' }}
      />
      <ExplanationSheet
        isVisible={sheet.isVisible}
        closeModal={sheet.close}
        modalHeight="99%"
        picture={<Picture />}
        title={t(`${text}.title`)}
        text={t(`${text}.text`)}
        buttons={
          <ButtonsBottom
            safe
            title={t(`${text}.button`)}
            onPress={() => {
              onTake(amount);
              sheet.close();
            }}
          />
        }
      >
        <CardFeatureInfo
          title={t(`${text}.deposit.title`, values)}
          text={t(`${text}.deposit.text`)}
          icon={<CoinIcon slug={Coin.zlvp} size={44} />}
        />
        <CardFeatureInfo title={t(`${text}.boost.title`, values)} text={t(`${text}.boost.text`)} icon={<Needle />} />
      </ExplanationSheet>
    </>
  );
}
