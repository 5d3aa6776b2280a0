import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { FlowStepIndicator } from '@/components/controls/FlowStepIndicator/FlowStepIndicator';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PetSummaryRow } from '@/components/pets/PetSummaryCard/PetSummaryCard';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { Coin } from '@/utils/coins';
import { isIOS } from '@/utils/env';
import { priceString } from '@/utils/prices';
import { DealConfirmation } from './components/DealConfirmation';
import { useMarketPlaceSelectNftPriceScreen } from './useMarketPlaceSelectNftPriceScreen';

/** For how much a pet is offered. */
export function MarketPlaceSelectNftPriceScreen({ route }: ScreenProps<typeof ROUTES.MARKETPLACE_SELECT_NFT_PRICE>) {
  const { t } = useTexts();
  const { pet } = route.params;
  const sale = useMarketPlaceSelectNftPriceScreen(pet);
  const { amount, confirmation, commission, total } = sale;
  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar
          filled={false}
          backIcon="leftArrow"
          title={t('MarketPlace.MarketPlaceSelectNftPriceScreen.screenTitle')}
        />
        <FlowStepIndicator flow="MARKETPLACE_CREATE_ORDER" stage="STEP_TWO" />
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <AmountField
            amount={amount}
            icon={<CoinIcon slug={Coin.zlv} size={32} />}
            placeholder="0"
            worth={sale.worth}
          />
          <PetSummaryRow pet={pet} />
        </ScrollView>
        <ButtonsBottom
          safe
          title={t('general.BUTTONS.continue')}
          loading={sale.isChecking}
          disabled={!amount.isReady || sale.isChecking}
          onPress={sale.submit}
        />
        <DealConfirmation
          sheet={confirmation}
          deal={{ kind: 'sell', pet, commission, total: priceString(total, Coin.zlv) }}
          fee={sale.fee}
          isFree={sale.isApproved}
          rowsCount={6}
          onConfirm={sale.confirm}
        />
        <ModalLoader isVisible={sale.isListing} timeout={0} text={t('checkout.loadingPurchasing')} />
        {sale.renderBlockchainErrorsModal()}
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
});
