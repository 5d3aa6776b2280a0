/*
 * Lets the player enter the amount to stake and shows it beside the available balance and the
 * chosen plan. Input state, estimation and submitting live in `useStakingCoinsInput`, while
 * `useStakingFlow` supplies the step shown and says whether the amount may be skipped. The same
 * `amount` object is filled by typing in the field and by `MaxBoost`, so the main button reacts
 * alike to both. Pulling down or retrying after a failed load asks for the balance again.
 */
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { PullToRefresh } from '@/components/lists/PullToRefresh/PullToRefresh';
import { DepositOffer } from '@/components/payment/ModalDeposit/DepositOffer';
import { useFinishDate } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { useKeyboard } from '@/providers/KeyboardProvider/KeyboardProvider';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { stylesFlex } from '@/theme/styles';
import { balanceFromWei, UNKNOWN } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isIOS } from '@/utils/env';
import { MaxBoost } from './components/MaxBoost';
import { PlanCard } from './components/PlanCard';
import { StakingPage } from './components/StakingPage';
import { useStakingFlow } from './flows';
import { stylesStaking } from './styles';
import { useStakingCoinsInput } from './useStakingCoinsInput';

/** How many coins are locked. */
export function StakingCoinsInputScreen() {
  const { t } = useTexts();
  const { isKeyboardVisible } = useKeyboard();
  const { balanceReloading, isBalanceFailed, reloadBalance } = useBalances();
  // `currentPlan` describes the plan being staked on, with its duration and terms;
  // `currentStakingPlan` is the stake already held, with an amount in wei. Either may be missing,
  // so the two are checked separately below.
  const { currentPlan, currentStakingPlan } = useStaking();
  // Hooks must run on every render, so a missing plan is passed as 0 days. That date isn't shown,
  // because the card using it is rendered only when there is a plan.
  const finishDate = useFinishDate(currentPlan?.plan.durationDays ?? 0);
  const { amountStep, canSkipAmount } = useStakingFlow();
  const { amount, balance, isEstimating, isDone, isShort, submit, skip } = useStakingCoinsInput();
  const text = 'staking.coinsInputScreen';

  // The main button needs a loaded balance as well as a ready amount, so a valid entry alone
  // doesn't enable it. Both buttons show loading during estimation. A failed balance load puts the
  // retry in the place of the deposit offer, and the offer gets a coin only when `isShort` is set.
  // The field displays the short form of the balance but takes the long form as its maximum. The
  // plan card gives way to the open keyboard; it lists one fact for a first stake and two when a
  // stake already exists.
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <StakingPage
        title={t(`${text}.title`)}
        step={{ ...amountStep, stageFill: isDone ? '100%' : '0%' }}
        button={{
          title: t(`${text}.button`),
          disabled: !balance || !amount.isReady,
          loading: isEstimating,
          onPress: submit,
          children: canSkipAmount && (
            <Button type="outline" title={t(`${text}.button2`)} loading={isEstimating} debouncedPress onPress={skip} />
          ),
        }}
      >
        <PullToRefresh
          keyboardDismiss
          refreshing={balanceReloading}
          onRefresh={() => reloadBalance(false)}
          textLoading={t('pullToRefresh.reloadBalance.text')}
          renderItem={() => (
            <View style={[stylesStaking.content, styles.content]}>
              <AmountField
                amount={amount}
                icon={<CoinIcon slug={Coin.zlvp} size={32} />}
                placeholder="0.0"
                available={{
                  label: t(`${text}.available`).trim(),
                  value: `${balance?.presentationValueShort ?? UNKNOWN} ${Coin.zlvp}`,
                }}
                max={balance?.presentationValueLong ?? ''}
                isMaxDisabled={!balance}
              >
                {isBalanceFailed ? (
                  <LoadFailed isSmall onRetry={() => reloadBalance(false)} />
                ) : (
                  <DepositOffer coin={isShort ? Coin.zlvp : undefined} />
                )}
              </AmountField>
              {currentPlan && <MaxBoost requirement={currentPlan} onTake={amount.set} />}
              {currentPlan && !isKeyboardVisible && (
                <PlanCard
                  plan={currentPlan.plan}
                  facts={[
                    {
                      label: t('staking.general.ended'),
                      value: finishDate,
                    },
                    ...(currentStakingPlan
                      ? [
                          {
                            label: t('staking.general.current'),
                            value: `${balanceFromWei(currentStakingPlan.amountWei).valueLong} ${Coin.zlvp}`,
                          },
                        ]
                      : []),
                  ]}
                />
              )}
            </View>
          )}
        />
      </StakingPage>
    </KeyboardAvoidingView>
  );
}

/**
 * `flexGrow` stretches short content to the full height, which gives `space-between` room to push
 * the plan card to the bottom; longer content can still scroll.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'space-between' } });
