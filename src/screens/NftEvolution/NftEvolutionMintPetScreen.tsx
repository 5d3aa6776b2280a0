import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageExtended } from '@/components/controls/ImageExtended/ImageExtended';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useFeeInfo } from '@/components/payment/FeeInfo/useFeeInfo';
import { ModalConfirmTransaction } from '@/components/payment/ModalConfirmTransaction/ModalConfirmTransaction';
import { MintGeneratedImage } from '@/components/pets/MintGeneratedImage/MintGeneratedImage';
import { PetName } from '@/components/pets/PetName/PetName';
import type { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useBalances, useOperations } from '@/providers/WalletProvider/WalletProvider';
import { moderateScale, scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { coversFee, feeWithCurrency } from '@/utils/amounts';
import { isIOS } from '@/utils/env';
import { useNftEvolutionMintPet } from './useNftEvolutionMintPet';

/** Gives a draft its picture and name, and mints it. */
export function NftEvolutionMintPetScreen({ route }: ScreenProps<typeof ROUTES.NFT_EVOLUTION_MINT_PET>) {
  const { t } = useTexts();
  const { draft, isNew, imageId, confirmation, ...minting } = useNftEvolutionMintPet(route.params.id);
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar backIcon="leftArrow" wallet />
        {draft ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.content}
          >
            <BlockHeader
              title={t('HomeScreen.NftEvolution.NftEvolutionMintPet.title')}
              text={t('HomeScreen.NftEvolution.NftEvolutionMintPet.text')}
            />
            <PetName
              name={minting.name}
              setName={minting.setName}
              isNameError={minting.error}
              setError={minting.setError}
              disabled={!isNew}
            />
            {isNew ? (
              <View role="radiogroup" style={styles.grid}>
                {draft.selectableImages.map(({ id, url }) => (
                  <View key={id} style={styles.tile}>
                    <MintGeneratedImage id={id} image={url} selectedImage={imageId} onSelectImage={minting.pick} />
                  </View>
                ))}
              </View>
            ) : (
              <ImageExtended uri={draft.imageUrl} borderRadius={moderateScale(12)} />
            )}
          </ScrollView>
        ) : minting.isFailed ? (
          <LoadFailed fullPage onRetry={minting.reload} />
        ) : (
          <LoadingComponent containerStyles={stylesFlex()} />
        )}
        {draft && (
          <ButtonsBottom
            safe
            title={t('general.BUTTONS.mintNft')}
            disabled={!minting.canMint}
            onPress={confirmation.open}
          />
        )}
        <NftEvolutionConfirmationMintModal sheet={confirmation} onConfirm={minting.mint} />
        <ModalLoader isVisible={minting.isMinting} timeout={0} text={t('checkout.loadingPurchasing')} />
        {minting.renderBlockchainErrorsModal()}
      </Page>
    </KeyboardAvoidingView>
  );
}

type SheetProps = { sheet: ReturnType<typeof useVisibleHook>; onConfirm: () => unknown };

function NftEvolutionConfirmationMintModal({ sheet, onConfirm }: SheetProps) {
  const { t } = useTexts();
  const { fee } = useOperations();
  const { walletBalance } = useBalances();
  const { renderFeeInfoIcon } = useFeeInfo(sheet.close, sheet.open);
  const estimatedFee = fee?.executeTransaction.BNB;
  const isBNBEnough = coversFee(walletBalance?.bnb, estimatedFee);
  return (
    <ModalConfirmTransaction
      isVisible={sheet.isVisible}
      close={sheet.close}
      onConfirm={onConfirm}
      title={t('checkout.fields.modalTitle')}
      modalHeight={550}
      disabled={!isBNBEnough}
      textWarning={isBNBEnough ? undefined : t('checkout.errors.bnbNotEnough')}
      showDeposit={!isBNBEnough}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            { key: t('checkout.fields.transaction'), value: t('mintCheckout.transaction') },
            { key: t('checkout.fields.fee'), value: feeWithCurrency(estimatedFee), icon: renderFeeInfoIcon() },
            { key: t('checkout.fields.totalSummary'), value: t('checkout.free') },
          ]}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: verticalScale(16) },
  tile: { width: '48.5%' },
});
