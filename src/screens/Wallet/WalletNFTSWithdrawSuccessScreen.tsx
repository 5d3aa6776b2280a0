/*
 * Shows the receipt of a pet's withdrawal: the pet, both addresses, the blockchain fee and a link
 * to the transaction. All of it comes from the route's parameters, so whoever navigates here must
 * already hold the finished transaction result.
 */
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { NFTIcon } from '@/components/pets/NFTIcon/NFTIcon';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';

/** A pet is on its way. */
export function WalletNFTSWithdrawSuccessScreen({ route }: ScreenProps<typeof ROUTES.WALLET_NFTS_WITHDRAW_SUCCESS>) {
  const { t } = useTexts();
  const { blockHardwareBack, popToTop, navigateToNFTSWallet } = useNavigation();
  const { pet, addressFrom, addressTo, transactionResult } = route.params;
  // Passed uncalled, so the hook decides when the block is put in place. It leaves the main button
  // as the way on from the receipt.
  useOnFocus(blockHardwareBack);
  return (
    <CheckoutSuccessScreen
      title={t('wallet.nft.withdrawSuccess.title')}
      text={t('wallet.nft.withdrawSuccess.text', { name: pet.name })}
      explorerUrl={transactionResult.explorerUrl}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            { key: t('wallet.nft.nft'), value: <NFTIcon pet={pet} /> },
            { key: t('wallet.nft.withdrawSuccess.addressFrom'), value: addressFrom },
            { key: t('wallet.nft.withdrawSuccess.addressTo'), value: addressTo },
            { key: t('wallet.nft.blockchainFee'), value: transactionResult.transactionFeeFormatted },
          ]}
        />
      }
      buttonMainText={t('wallet.nft.withdrawSuccess.backToWallet')}
      onPressButtonMain={() => {
        // The stack is emptied before the wallet is opened, so going back from the wallet can't
        // return to this receipt. In the reverse order popToTop would act on the stack with the
        // wallet already on it.
        popToTop();
        navigateToNFTSWallet();
      }}
    />
  );
}
