import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { useLeaveResult } from '@/hooks/useLeaveResult';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { Coin } from '@/utils/coins';

/** The coins are in the gaming balance: on to the games, or back to the one that waits for them. */
export function TopUpSuccessScreen({ route }: ScreenProps<typeof ROUTES.TOP_UP_SUCCESS>) {
  const { t } = useTexts();
  const { blockHardwareBack, navigate, pop, replaceBoth } = useNavigation();
  const { renderFeeInfoIcon } = useFeeInfo();
  const { isLeaving, leaveFor } = useLeaveResult();
  const { amount, transactionResult, isForGame } = route.params;
  const text = 'wallet.gaming.TopUpSuccessScreen';
  useOnFocus(blockHardwareBack);

  return (
    <CheckoutSuccessScreen
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
      explorerUrl={transactionResult.explorerUrl}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            { key: t('checkout.fields.from'), value: t('checkout.fields.mainWallet') },
            { key: t('checkout.fields.to'), value: t('checkout.fields.gamingWallet') },
            {
              key: t('checkout.fields.fee'),
              value: transactionResult.transactionFeeFormatted,
              icon: renderFeeInfoIcon(true),
            },
            { key: t('checkout.fields.totalSummary'), value: `${amount} ${Coin.vzlv}` },
          ]}
        />
      }
      buttonLoading={isLeaving}
      buttonMainText={t(isForGame ? `${text}.buttonBack` : `${text}.button`)}
      onPressButtonMain={leaveFor(() => (isForGame ? pop() : navigate(ROUTES.HOME)))}
      buttonAdditionalText={t(`${text}.button2`)}
      // The tab's own screen lies below, unless a game has opened this way past it.
      onPressButtonAdditional={leaveFor(() => replaceBoth(ROUTES.WALLET_GAMING_MAIN))}
    />
  );
}
