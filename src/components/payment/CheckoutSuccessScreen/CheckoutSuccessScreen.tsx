/*
 * Shows that a payment has succeeded, with its texts, optional details and one or two buttons.
 * Mounting it acknowledges the purchase and reloads the balances, and unmounting reloads them once
 * more. What to show and where the buttons lead comes from the caller through the props; the
 * screen itself doesn't navigate.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Animation } from '@/components/controls/Animation/Animation';
import type { AnimationName } from '@/components/controls/Animation/animations';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplorerLink } from '@/components/payment/ExplorerLink/ExplorerLink';
import { useBalances, usePurchases } from '@/providers/WalletProvider/WalletProvider';
import type { ThemeName } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault, stylesSafeArea } from '@/theme/styles';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  title?: string;
  text?: string;
  buttonMainText?: string;
  /**
   * Has no effect without onPressButtonAdditional, since that handler decides whether the second
   * button is rendered.
   */
  buttonAdditionalText?: string;
  TransactionDetailsComponent?: ReactNode;
  /**
   * Null, undefined and an empty string all leave the link out. The check matters because
   * ExplorerLink would otherwise fall back to a wallet address, and none is passed here.
   */
  explorerUrl?: string | null;
  transactionDetailsStyle?: StyleProp<ViewStyle>;
  onPressButtonMain: () => unknown;
  /** Adds the second button. */
  onPressButtonAdditional?: () => unknown;
  containerStyle?: StyleProp<ViewStyle>;
  animation?: AnimationName;
  /**
   * Applies to both buttons, as buttonLoading does, so neither can be pressed on its own while the
   * other is blocked.
   */
  buttonDisabled?: boolean;
  buttonLoading?: boolean;
  /** Between the texts and the details. */
  AdditionalComponent?: ReactNode;
};

/** Where every paid operation ends well. Only now is its payment forgotten: the player has seen it. */
export function CheckoutSuccessScreen({
  title,
  text,
  buttonMainText,
  buttonAdditionalText,
  TransactionDetailsComponent,
  explorerUrl,
  transactionDetailsStyle,
  onPressButtonMain,
  onPressButtonAdditional,
  containerStyle,
  animation = 'dancing',
  buttonDisabled = false,
  buttonLoading = false,
  AdditionalComponent,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { reloadBalance, getUserBalance } = useBalances();
  const { acknowledgeSuccess } = usePurchases();

  // An effect event sees the functions of the latest render without being a dependency, so new
  // function identities from the provider don't trigger another reload. Neither promise is
  // awaited.
  const refreshBalances = useEffectEvent(() => {
    void reloadBalance(true);
    void getUserBalance();
  });
  const acknowledge = useEffectEvent(acknowledgeSuccess);
  // The empty list ties this to mounting, not to a button press, so the purchase counts as seen
  // however the player leaves. The cleanup reads the balances again, which picks up a change that
  // came in while the screen was open.
  useEffect(() => {
    void acknowledge();
    refreshBalances();
    return () => refreshBalances();
  }, []);

  // The buttons stand outside the ScrollView and stay in place while long details scroll. The safe
  // area leaves out the bottom edge, where ButtonsBottom sits with its own `safe` flag.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, containerStyle]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={
              <Animation animation={animation} style={AdditionalComponent ? styles.smallAnimation : styles.animation} />
            }
            title={title}
            text={text}
          />
        </View>
        {AdditionalComponent}
        <View style={[styles.details, transactionDetailsStyle]}>
          {TransactionDetailsComponent}
          {Boolean(explorerUrl) && <ExplorerLink explorerUrl={explorerUrl} containerStyles={styles.link} />}
        </View>
      </ScrollView>
      <ButtonsBottom
        title={buttonMainText}
        onPress={onPressButtonMain}
        loading={buttonLoading}
        disabled={buttonDisabled}
        safe
      >
        {onPressButtonAdditional && (
          <Button
            type="outline"
            title={buttonAdditionalText}
            onPress={onPressButtonAdditional}
            loading={buttonLoading}
            disabled={buttonDisabled}
            debouncedPress
          />
        )}
      </ButtonsBottom>
    </SafeAreaView>
  );
}

/**
 * In details, gap comes after the spread so that it wins over a gap from the shared box style.
 */
const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    screen: stylesSafeArea(theme),
    content: { paddingHorizontal: scale(20), paddingVertical: verticalScale(24), gap: verticalScale(24) },
    animation: { width: 180 },
    smallAnimation: { width: 110 }, // beside a prize
    details: { ...stylesContainerWithBorderDefault(theme), gap: verticalScale(16) },
    link: { alignSelf: 'center' },
  });
