import One from '@assets/scenes/mystery-box-purchase-welcome-1.svg';
import Two from '@assets/scenes/mystery-box-purchase-welcome-2.svg';
import Three from '@assets/scenes/mystery-box-purchase-welcome-3.svg';
import { StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ExplainerSteps } from '@/components/frame/Explainer/Explainer';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { STORE } from '@/utils/prices';
import { useMysteryBox } from './useMysteryBox';

const STEPS = [
  ['stepOne', One],
  ['stepTwo', Two],
  ['stepThree', Three],
] as const;

/** What mystery boxes are, and what one costs. */
export function MysteryBoxesPurchaseWelcomeScreen() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const closeAnd = useCloseAnd();
  const { navigate } = useNavigation();
  const { paymentOptions, parsedPrice, parsedToken, parsedTokenString, isFailed, reload } = useMysteryBox();

  const price = (
    <View style={[styles.pill, parsedPrice !== undefined && styles.known]}>
      {parsedPrice !== undefined && (
        <>
          <TypoText type="SUBHEAD_BIG_BOLD">{`${parsedPrice} ${parsedTokenString}`.trim()}</TypoText>
          {parsedToken !== STORE && <CoinIcon slug={parsedToken} size={24} />}
        </>
      )}
    </View>
  );
  return (
    <ModalPage>
      {isFailed ? (
        <LoadFailed fullPage onRetry={reload} />
      ) : (
        <ExplainerSteps
          steps={STEPS.map(([step, Picture]) => ({
            Picture,
            componentBetweenImageAndText: price,
            title: t(`mysteryBoxes.purchaseWelcome.${step}.title`),
            text: t(`mysteryBoxes.purchaseWelcome.${step}.text`),
          }))}
        />
      )}
      <ButtonsBottom
        safe
        title={t('mysteryBoxes.purchaseWelcome.button')}
        loading={!paymentOptions && !isFailed}
        disabled={!paymentOptions}
        onPress={() =>
          closeAnd(() =>
            navigate(ROUTES.MYSTERY_BOX_PURCHASE, {
              selectedOption: paymentOptions?.[0],
              allAvailableOptions: paymentOptions,
            }),
          )
        }
      />
    </ModalPage>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: scale(6),
      minHeight: verticalScale(40),
      marginBottom: verticalScale(16),
      paddingHorizontal: scale(16),
      borderRadius: 100,
    },
    known: { backgroundColor: themePalettes[theme].backGroundPriceMysteryBox },
  });
