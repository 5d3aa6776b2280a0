import { Divider } from '@/components/controls/Divider/Divider';
import { CheckoutSummary } from '@/components/payment/Checkout/CheckoutSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { NewPet } from '@/components/pets/NewPet/NewPet';
import { useHasPassed } from '@/hooks/useCountdown';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { TransactionDetailsBonusMint } from './components/TransactionDetailsBonusMint';
import { TransactionDetailsMint } from './components/TransactionDetailsMint';
import { useMintPetCheckoutSuccess } from './useMintPetCheckoutSuccess';

/** Shows the new pet, and leads out of the mint. */
export function MintPetCheckoutSuccessScreen({ route }: ScreenProps<typeof ROUTES.MINT_PET_CHECKOUT_SUCCESS>) {
  const { t } = useTexts();
  const { transactionResult, payment, isFree } = route.params;
  const { rank, picture, name, startPlaying, viewCollection } = useMintPetCheckoutSuccess();
  const isBonusOver = useHasPassed(rank?.mintBonus?.endsAt);
  return (
    <CheckoutSuccessScreen
      title={t('mintCheckout.successTitle')}
      text={t('mintCheckout.successText')}
      AdditionalComponent={<NewPet picture={picture} name={name} />}
      TransactionDetailsComponent={
        <>
          <TransactionDetailsMint />
          {rank?.mintBonus && !isBonusOver && (
            <>
              <Divider />
              <TransactionDetailsBonusMint mintBonus={rank.mintBonus} slug={rank.slug} />
            </>
          )}
          <Divider />
          <CheckoutSummary isFree={isFree} payment={payment} transactionResult={transactionResult} />
        </>
      }
      explorerUrl={transactionResult?.explorerUrl}
      buttonMainText={t('mintCheckout.backToPlaying')}
      onPressButtonMain={startPlaying}
      buttonAdditionalText={t('mintCheckout.backToCollection')}
      onPressButtonAdditional={viewCollection}
    />
  );
}
