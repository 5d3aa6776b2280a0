/*
 * Takes a pet from the route, asks for an address and transfers the pet's token there, then moves
 * to the success screen. useSendForm runs the address, fee and sending, and SendForm draws them;
 * there is no amount, as a token goes whole. The route may give the pet itself or just a name,
 * which is first looked up among the player's pets.
 */
import { StyleSheet } from 'react-native';
import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { useBlockchainErrorsHandler } from '@/components/payment/BlockchainErrors/useBlockchainErrorsHandler';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { useKeys, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { Coin } from '@/utils/coins';
import { SendForm } from './components/SendForm';
import { useSendForm } from './useSendForm';

/** Sends a pet to any address, for good. */
export function WalletNFTSWithdrawScreen({ route }: ScreenProps<typeof ROUTES.WALLET_NFTS_WITHDRAW>) {
  const { t } = useTexts();
  const { replace } = useNavigation();
  const { walletData } = useKeys();
  const { fee: fees, transferNFT } = useOperations();
  const { handleBlockchainErrors, renderBlockchainErrorsModal } = useBlockchainErrorsHandler();
  const { pets } = usePlay();
  const { pet: given } = route.params;
  // It leaves for good: a name counts only if a single pet bears it.
  const named = typeof given === 'string' ? pets?.filter(({ tokenId, name }) => tokenId && name === given) : [given];
  // Undefined unless exactly one pet matches: two minted pets called Rex give none, and so does a
  // list that isn't loaded yet. The form is then not ready and nothing can be sent.
  const pet = named?.length === 1 ? named[0] : undefined;
  const addressFrom = walletData?.wallet.address ?? '';

  // Unlike the coin form, this one sets needsFee and reports a missing fee through isFeeMissing,
  // which makes SendForm point to BNB.
  const form = useSendForm({
    fee: fees?.nftTransfer,
    needsFee: true,
    explain: handleBlockchainErrors,
    async send(to) {
      // Repeats the condition behind isReady, so no transfer starts without a token id, and
      // narrows the type for the call below.
      if (!pet?.tokenId) return;
      const title = `${t('wallet.transactions.nft.WITHDRAW.name')} "${pet.name}"`;
      const transactionResult = await transferNFT(to, pet.tokenId, title);
      // Takes the form's place, since the pet has left and the same transfer can't be made twice.
      replace(ROUTES.WALLET_NFTS_WITHDRAW_SUCCESS, {
        pet,
        addressFrom,
        addressTo: form.text.trim(),
        transactionResult,
      });
    },
  });

  return (
    <SendForm
      form={form}
      picture={<CacheImage source={pet?.image.thumbnailUrl} style={styles.picture} />}
      title={t('wallet.nft.withdrawNftTitle')}
      fee={fees?.nftTransfer}
      missingCoin={form.isFeeMissing ? Coin.bnb : undefined}
      warning={t('wallet.nft.withdrawWarningText')}
      isReady={!!pet?.tokenId}
      button={t('wallet.nft.confirmButtonLabel')}
      confirmed={[
        { key: t('checkout.fields.transaction'), value: pet?.name ?? '' },
        { key: t('checkout.fields.from'), value: addressFrom },
      ]}
      renderErrors={renderBlockchainErrorsModal}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: 32, height: 32, borderRadius: 6 } });
