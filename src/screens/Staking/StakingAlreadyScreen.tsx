/*
 * Shows the stake that is running and offers three actions on it: adding coins, upgrading the plan
 * and unstaking. Adding and upgrading share one question dialog, whose texts and first route come
 * from the `FLOWS` entry picked by `change`. Unstaking opens a payment sheet instead, and the
 * sheet receives `unstake` as its `pay` action. The stake and the plans come from the staking
 * provider, and both must be present before the card or the payment sheet is rendered.
 */
import { useState } from 'react';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { PageScroll } from '@/components/frame/PageScroll/PageScroll';
import { ModalStakingInfo } from '@/components/payment/StakingInfo/ModalStakingInfo';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useDates } from '@/i18n/useDates';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { getStakingPlanName, useStaking } from '@/providers/StakingProvider/StakingProvider';
import { useOperations } from '@/providers/WalletProvider/WalletProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { StakeCard } from './components/StakeCard';
import { StakingAwaited } from './components/StakingAwaited';
import { StakingPage } from './components/StakingPage';
import { StakingPayment } from './components/StakingPayment';
import { FLOWS } from './flows';
import { stylesStaking } from './styles';
import { useWayBack } from './useWayBack';

/** The running stake, and what can be done with it. */
export function StakingAlreadyScreen({ route }: ScreenProps<typeof ROUTES.STAKING_ALREADY>) {
  const { t } = useTexts();
  const { dateFormatterYear } = useDates();
  const { navigate, replaceAll } = useNavigation();
  const { unstakeZLVP } = useOperations();
  // The default of 0 applies when the boost is undefined, so the card and the payment sheet
  // receive a number.
  const {
    currentStakingPlan: stake,
    currentPlanBoost: boost = 0,
    stakingPlans,
    setSelectedPlan,
    refetchStakingPlans,
    awaitChange,
  } = useStaking();
  const goBack = useWayBack(route.params);
  const explanation = useVisibleHook();
  const sheet = useVisibleHook();
  // Has a value even before anything is asked, because the dialog is mounted from the start and
  // its texts are looked up on each render.
  const [change, setChange] = useState<'addMore' | 'upgrade'>('addMore');
  const question = useVisibleHook();
  useOnOpen(() => void refetchStakingPlans());

  // Returns a handler instead of acting at once, so `ask('upgrade')` can be passed straight to the
  // card. The handler sets `change` together with opening the dialog, so the question shown
  // belongs to the pressed button.
  const ask = (wanted: typeof change) => () => {
    setChange(wanted);
    question.open();
  };
  const { question: asked, start } = FLOWS[change];
  const amount = balanceFromWei(stake?.amountWei).valueLong;
  // Both steps after the transaction depend on it: if `unstakeZLVP` rejects, no change is awaited,
  // the player stays on this screen, and the rejection reaches whoever called `pay`.
  const unstake = async () => {
    const title = `${t('staking.alreadyScreen.staked.buttonUnstake')}: ${amount} ${Coin.zlvp}`;
    const transactionResult = await unstakeZLVP(title);
    // Hands over the stake as this render knew it, which gives the provider the old state to
    // compare with.
    awaitChange(stake);
    replaceAll(ROUTES.UN_STAKING_SUCCESS, { transactionResult });
  };

  return (
    <StakingPage title={t('staking.alreadyScreen.title')} onBack={goBack}>
      <PageScroll contentContainerStyle={stylesStaking.content}>
        <BlockHeader
          title={t('staking.alreadyScreen.headerTitle')}
          text={t('staking.alreadyScreen.headerText')}
          textInfo={t('staking.alreadyScreen.headerInfoText')}
          textInfoOnPress={explanation.open}
          iconDirection="right"
        />
        <StakingAwaited>
          {stake && stakingPlans && (
            <StakeCard
              stake={stake}
              plans={stakingPlans}
              boost={boost}
              onAdd={ask('addMore')}
              onUpgrade={ask('upgrade')}
              onUnstake={sheet.open}
            />
          )}
        </StakingAwaited>
      </PageScroll>
      <ModalStakingInfo isVisible={explanation.isVisible} closeAction={explanation.close} />
      <CustomModal
        isVisible={question.isVisible}
        icon={<ImageZolvard type="attention" />}
        titleText={t(`${asked}.title`)}
        infoText={t(`${asked}.text`)}
        firstButtonText={t(`${asked}.button1`)}
        onFirstButtonClick={() => {
          // Overwrites any plan selected earlier before the flow starts, so an old selection isn't
          // carried into adding or upgrading. Declining with the second button leaves the
          // selection as it was.
          setSelectedPlan('');
          question.close();
          navigate(start);
        }}
        secondButtonText={t(`${asked}.button2`)}
        onSecondButtonClick={question.close}
      />
      {stake && stakingPlans && (
        <StakingPayment
          way="unstake"
          sheet={sheet}
          plan={getStakingPlanName(stake.stakingPlanId, stakingPlans)}
          durationDays={stake.durationDays}
          endDate={dateFormatterYear(stake.endDate)}
          boost={boost}
          amount={amount}
          pay={unstake}
        />
      )}
    </StakingPage>
  );
}
