import Picture from '@assets/scenes/how-to-gaming-available-wallet-2.svg';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { AmountField } from '@/components/controls/AmountField/AmountField';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { VZLV_TOP_UP_ARRAY } from '@/components/payment/TopUpAmounts/topUpAmounts';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault, stylesFlex } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { isMore, toWei, UNKNOWN } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isIOS } from '@/utils/env';

const TOP_UP_MIN = 1;

/** How much of the wallet's coin moves into the gaming balance. */
export function TopUpGamingWalletScreen({ route }: ScreenProps<typeof ROUTES.TOP_UP_GAMING_WALLET>) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const balance = useBalances().walletBalance?.zlv;
  const explanation = useVisibleHook();

  const most = balance?.presentationValueLong;
  const text = 'wallet.gaming.TopUpGamingWalletScreen';
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t(`${text}.inputSection.errors.digits`),
    rules: [
      {
        isBroken: wei => isMore(wei, most === undefined ? undefined : toWei(most)),
        error: t(`${text}.inputSection.errors.max`, { limit: most, coin: Coin.vzlv }),
      },
      {
        isBroken: wei => wei < toWei(TOP_UP_MIN),
        error: t(`${text}.inputSection.errors.min`, { limit: TOP_UP_MIN, coin: Coin.vzlv }),
      },
    ],
  });

  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar filled={false} backIcon="leftArrow" title={t(`${text}.screenTitle`)} />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <BlockHeader
            title={t(`${text}.title`)}
            text={t(`${text}.text`)}
            textInfo={t(`${text}.infoText`)}
            textInfoOnPress={explanation.open}
            iconDirection="right"
          />
          <View style={stylesContainerWithBorderDefault(theme)}>
            <AmountField
              amount={amount}
              icon={<CoinIcon slug={Coin.vzlv} size={32} />}
              placeholder="0"
              available={{
                label: t('staking.coinsInputScreen.available'),
                value: `${balance?.presentationValueShort ?? UNKNOWN} ${Coin.zlv}`,
              }}
              max={most ?? ''}
              isMaxDisabled={!balance}
              hint={t(`${text}.inputSection.infoText`)}
              quickAmounts={VZLV_TOP_UP_ARRAY}
            />
          </View>
          <GamingWalletChangeFeature />
        </ScrollView>
        <ButtonsBottom
          safe
          title={t(`${text}.button`)}
          disabled={!balance || !amount.isReady}
          onPress={() => navigate(ROUTES.TOP_UP_CHECKOUT, { amount: amount.text, isForGame: route.params?.isForGame })}
        />
        <ExplanationSheet
          isVisible={explanation.isVisible}
          closeModal={explanation.close}
          modalHeight={600}
          picture={<Picture />}
          title={t(`${text}.howToModal.title`)}
          text={t(`${text}.howToModal.text`)}
        >
          <GamingWalletChangeFeature />
        </ExplanationSheet>
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(20), paddingHorizontal: scale(20), paddingVertical: verticalScale(16) },
});
