import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { isMore, toWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';

const MIN_STACK_VALUE = 1;

export function useStakingCoinsInput() {
  const { t } = useTexts();
  const { isFocused, navigate } = useNavigation();
  const isInFront = useIsFocused();
  const { currentPlan, getStakingPlanRewardBoost } = useStaking();
  const { walletBalance, reloadBalance } = useBalances();
  const [isEstimating, setIsEstimating] = useState(false);
  const balance = walletBalance?.zlvp;
  const most = balance && toWei(balance.value);
  useOnOpen(() => void reloadBalance(true));

  const text = 'staking.coinsInputScreen.errors';
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t(`${text}.digits`),
    rules: [
      { isBroken: wei => isMore(wei, most), error: t(`${text}.max`) },
      {
        isBroken: wei => wei < toWei(MIN_STACK_VALUE),
        error: t(`${text}.min`, { limit: MIN_STACK_VALUE, coin: Coin.zlvp }),
      },
    ],
  });

  /** Leads on to the summary, unless the player has left meanwhile. */
  async function estimate(tokens: string) {
    if (!currentPlan) return toastErrorUnknown();
    setIsEstimating(true);
    try {
      await getStakingPlanRewardBoost(tokens);
      if (isFocused()) navigate(ROUTES.STAKING_DAILY_BOOST);
    } catch (failure) {
      errorsHandler(failure, isFocused());
    }
    setIsEstimating(false);
  }

  return {
    balance,
    amount,
    isEstimating,
    isDone: isEstimating || !isInFront,
    isShort: isMore(amount.wei, most),
    submit: () => estimate(amount.text),
    skip: () => estimate('0'),
  };
}
