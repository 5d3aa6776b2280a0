import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { Button } from '@/components/controls/Button/Button';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { BalancesButton } from '@/components/frame/NavigationBar/FiguresButton';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { useRecord } from '@/providers/loaders/useRecord';
import { type GameId, gameOf } from '@/providers/MysteryGamesProvider/games';
import { useOnEndedRound } from '@/providers/MysteryGamesProvider/rounds';
import { useOnEndedPayment } from '@/providers/WalletProvider/endedPayments';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { themePalettes } from '@/theme/palettes';
import { scale, verticalScale } from '@/theme/scaling';
import { balanceFromWei, UNKNOWN } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { GamesNavigationIcon } from './GamesNavigationIcon';

type Props = {
  type: GameId;
  /** A cross leaves the whole game. */
  backIcon?: 'close' | 'leftArrow';
  /** Adds the game's main action. */
  onPress?: () => void;
  buttonTitle?: string;
  /** What the action needs is on its way. */
  loading?: boolean;
  /** Stands above the action. */
  buttonComponent?: ReactNode;
  /** On a screen that has the game's colour itself. */
  isOpacityBg?: boolean;
  /** Something runs whose end the player shall see: nothing leads away, and the balance doesn't tell it. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The top of a game's main screens, in its colour, with what the player can stake. */
export function GamesNavigation({
  type,
  backIcon = 'leftArrow',
  onPress,
  buttonTitle,
  loading = false,
  buttonComponent,
  isOpacityBg = false,
  disabled = false,
  containerStyle,
}: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const { color, explainer } = gameOf(type);
  return (
    <View style={[styles.header, { backgroundColor: color }, containerStyle]}>
      {isOpacityBg && <View style={styles.veil} />}
      <View style={styles.left}>
        <GamesNavigationIcon slug={type} type="left" />
      </View>
      <View style={styles.right}>
        <GamesNavigationIcon slug={type} type="right" />
      </View>
      <NavigationBar
        backIcon={backIcon}
        isBackDisabled={disabled}
        filled={false}
        isOneColor
        settingsComponent={<Balances disabled={disabled} />}
        containerStyle={styles.bar}
      />
      <View style={styles.texts}>
        <TypoText
          role="heading"
          type="HEADING_H3"
          colorType="ON_DARK"
          numberOfLines={2}
          adjustsFontSizeToFit
          allowFontScaling={false}
        >
          {t(`HomeScreen.GamesBlock.games.${type}.title`)}
        </TypoText>
        <TypoText type="BODY_BIG" colorType="ON_DARK" allowFontScaling={false}>
          {t(`HomeScreen.GamesBlock.games.${type}.text`)}
        </TypoText>
      </View>
      <View style={styles.buttons}>
        {buttonComponent}
        {onPress && (
          <Button
            type="outline"
            isOneColor
            title={buttonTitle}
            disabled={loading}
            debouncedPress
            onPress={onPress}
            containerStyle={styles.action}
          />
        )}
        <Button
          type="text"
          title={t('general.howItWorks')}
          iconName={ICON_NAMES.QUESTION}
          iconSize={24}
          iconDirection="right"
          iconColor={WHITE}
          textStyles={{ color: WHITE }}
          disabled={disabled}
          debouncedPress
          onPress={() => push(explainer)}
          containerStyle={styles.link}
        />
      </View>
    </View>
  );
}

/** What the wallet holds and what can be staked; they lead to the gaming wallet. */
function Balances({ disabled }: { disabled: boolean }) {
  const { t } = useTexts();
  const { navigateToGamingWallet } = useNavigation();
  const { walletBalance } = useBalances();
  const { data, visit } = useRecord(
    GET_ZLV_AVAILABLE_BALANCE,
    {},
    { isActive: useIsInFront(), fetchPolicy: 'cache-and-network', onError: failure => errorsHandler(failure, true) },
  );
  useOnEndedPayment(visit);
  useOnEndedRound(visit); // its pool may have gone to the player
  const latest = data?.zlvBalance.available;
  const [available, setAvailable] = useState(latest);
  if (available !== latest && (!disabled || available === undefined)) setAvailable(latest);
  return (
    <BalancesButton
      wallet={t('checkout.fields.gamingWallet')}
      isOneColor
      disabled={disabled}
      onPress={navigateToGamingWallet}
      balances={[
        { coin: Coin.bnb, value: walletBalance?.bnb.presentationValueShort },
        { coin: Coin.zlv, value: walletBalance?.zlv.presentationValueShort },
        { coin: Coin.vzlv, value: available === undefined ? UNKNOWN : balanceFromWei(available).valueShort },
      ]}
    />
  );
}

const { fillPrimaryMinimal, text } = themePalettes.light;
const WHITE = text.white;

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    overflow: 'hidden',
    borderBottomLeftRadius: scale(32),
    borderBottomRightRadius: scale(32),
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: fillPrimaryMinimal },
  left: { position: 'absolute', left: 0, bottom: 0 },
  right: { position: 'absolute', right: 0, bottom: 0 },
  bar: { paddingBottom: verticalScale(12) },
  texts: { paddingHorizontal: scale(30), gap: 4 },
  buttons: {
    alignItems: 'center',
    gap: verticalScale(16),
    paddingTop: verticalScale(20),
    paddingBottom: verticalScale(24),
    paddingHorizontal: scale(20),
  },
  action: { maxWidth: '80%' },
  link: { alignSelf: 'center' },
});
