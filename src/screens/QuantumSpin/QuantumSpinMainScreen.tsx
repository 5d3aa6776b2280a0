import { ScrollView, StyleSheet, View } from 'react-native';
import { MYSTERY_GAMES } from '@/api/enums';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { Page } from '@/components/frame/Page/Page';
import { PrizeReveal } from '@/components/games/PrizeReveal/PrizeReveal';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale } from '@/theme/scaling';
import { Coin } from '@/utils/coins';
import { QuantumSpinConfirmPlayModal } from './components/QuantumSpinConfirmPlayModal';
import { QuantumSpinHeader } from './components/QuantumSpinHeader';
import { prizeText } from './components/QuantumSpinInfo';
import { QuantumSpinPrizeInfo } from './components/QuantumSpinPrizeInfo';
import { QuantumSpinWheel } from './components/QuantumSpinWheel';
import { useQuantumSpinConfig, useQuantumSpinPrizes } from './useQuantumSpin';
import { newestSpin, useSpin } from './useSpin';

/** The wheel: the server draws a prize, and the wheel turns to it. */
export function QuantumSpinMainScreen() {
  const { t } = useTexts();
  const isInFront = useIsInFront();
  const details = useVisibleHook();
  const { rules, config } = useQuantumSpinConfig();
  const { prizes, ...list } = useQuantumSpinPrizes();
  const { stake, won, angle, turnMs, isTurning, isSecret, isPrizeShown, closePrize } = useSpin(prizes);

  const priceWei = config?.spinPriceZlvAmountWei;
  const reload = () => Promise.all([rules.reload(), list.reload()]);
  const close = () => {
    details.close();
    closePrize();
  };
  return (
    <Page style={{ backgroundColor: gameOf(MYSTERY_GAMES.quantumSpin).color }}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <QuantumSpinHeader current="main" disabled={isSecret} />
        {priceWei && prizes.length ? (
          <QuantumSpinWheel
            prizes={prizes}
            priceWei={priceWei}
            angle={angle}
            turnMs={turnMs}
            isTurning={isTurning}
            onPress={stake.open}
          />
        ) : rules.isLoading || list.isLoading ? (
          <LoadingComponent containerStyles={styles.middle} />
        ) : (
          <LoadFailed fullPage onRetry={reload} />
        )}
      </ScrollView>
      <QuantumSpinConfirmPlayModal stake={stake} />
      {won && (
        <PrizeReveal
          isVisible={isPrizeShown && isInFront}
          onClose={close}
          holdings={newestSpin()}
          label={prizeText(won.zlvAmountWei)}
          button={{ title: t('general.BUTTONS.viewDetails'), onPress: details.open }}
          sheet={
            <ModalBottom
              isVisible={details.isVisible}
              onClose={close}
              label={prizeText(won.zlvAmountWei)}
              modalHeight={999}
              foot={
                <ButtonsBottom
                  safe
                  title={t('HomeScreen.QuantumSpin.QuantumSpinDetailsModal.button')}
                  onPress={close}
                />
              }
            >
              <View style={styles.details}>
                <QuantumSpinPrizeInfo data={won} />
              </View>
            </ModalBottom>
          }
        >
          <CoinIcon slug={Coin.vzlv} size={150} />
        </PrizeReveal>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  middle: { flex: 1 },
  details: { paddingHorizontal: scale(20) },
});
