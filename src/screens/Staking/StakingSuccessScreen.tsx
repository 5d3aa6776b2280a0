/*
 * Final screen for both staking and unstaking, told apart by whether the route carries `staked`.
 * That value selects the texts and decides whether a stake card is shown. Hardware back is blocked
 * while the screen has focus, and the main button leaves through `reset` to the wallet.
 */
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useStaking } from '@/providers/StakingProvider/StakingProvider';
import { StakedCard } from './components/StakedCard';

type Props = ScreenProps<typeof ROUTES.STAKING_SUCCESS> | ScreenProps<typeof ROUTES.UN_STAKING_SUCCESS>;

/** Coins are in a stake, or back from one. */
export function StakingSuccessScreen({ route }: Props) {
  const { t } = useTexts();
  const { blockHardwareBack, reset } = useNavigation();
  const { refetchStakingPlans } = useStaking();
  const { transactionResult } = route.params;
  // Only one of the two routes declares `staked`, so the `in` test is needed before TypeScript
  // allows reading it from the union.
  const staked = 'staked' in route.params ? route.params.staked : undefined;
  const text = staked ? 'staking.successScreen' : 'staking.successUnStakeScreen';
  useOnFocus(blockHardwareBack);
  useOnOpen(() => {
    void refetchStakingPlans(true);
    // Plans are fetched again on the way out too, as the first answer may predate the effect of
    // the transaction.
    return () => void refetchStakingPlans(true);
  });
  return (
    <CheckoutSuccessScreen
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
      TransactionDetailsComponent={staked && <StakedCard {...staked} />}
      transactionDetailsStyle={{ paddingHorizontal: 0, borderWidth: 0 }}
      explorerUrl={transactionResult.explorerUrl}
      buttonMainText={t(`${text}.button`)}
      onPressButtonMain={() => reset(ROUTES.MAIN, ROUTES.WALLET_ROOT)}
    />
  );
}
