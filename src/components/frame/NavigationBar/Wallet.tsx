import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { Figure } from '@/components/controls/Figure/Figure';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TooltipGuide } from '@/components/dialogs/TooltipGuide/TooltipGuide';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { State, useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useWallet } from '@/providers/WalletProvider/WalletProvider';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';

const COINS = ['bnb', 'zlvp', 'zlv'] as const;

/** The player's energy and coins, which lead to their screens. */
export function Wallet({ isOneColor = false }: { isOneColor?: boolean }) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { user } = useUser();
  const { config } = useConfig();
  const { state } = useAppState();
  const { walletBalance } = useWallet();
  const { navigateToEnergy, navigateToWallet } = useNavigation();
  const { isSmallLayout } = useDimensions();
  // Room for the balances of a rich player.
  const icon = isSmallLayout ? 16 : 20;
  const face = [styles.face, isSmallLayout && styles.smallFace];
  const item = [styles.item, isSmallLayout && styles.smallItem];
  const amount = [styles.amount, isSmallLayout && styles.smallAmount];

  const threshold = config?.rewardEnergyThreshold;
  const isReached = threshold != null && user != null && Number(user.energy) >= Number(threshold);
  const energy = user?.energy || 0;
  const coins = COINS.map(coin => ({
    slug: coin.toUpperCase(),
    balance: walletBalance?.[coin].presentationValueShort ?? '-',
  }));
  return (
    <View style={styles.row}>
      <Button
        aria-label={`${t('moveToEarn.summary.energy')} ${energy}`}
        type="outline"
        size="md"
        isOneColor={isOneColor}
        onPress={navigateToEnergy}
        style={face}
      >
        <View style={item}>
          <Icon name={ICON_NAMES.ENERGY} size={icon} />
          <Figure style={[amount, isReached && styles.reached, isOneColor && styles.oneColor]}>{energy}</Figure>
        </View>
      </Button>
      <TooltipGuide
        showKey="Wallet"
        placement="bottom"
        content={t('navigationBar.tooltip')}
        shouldShow={state === State.loggedInWallet}
      >
        <Button type="outline" size="md" isOneColor={isOneColor} onPress={navigateToWallet} style={face}>
          {coins.map(({ slug, balance }, index) => (
            <View key={slug} style={item}>
              <View role="img" aria-label={index ? slug : `${t('wallet.screenTitle')} ${slug}`}>
                <CoinIcon slug={slug} size={icon} />
              </View>
              <Figure style={[amount, styles.balance, isOneColor && styles.oneColor]}>{balance}</Figure>
            </View>
          ))}
        </Button>
      </TooltipGuide>
    </View>
  );
}

const createStyles = (theme: ThemeName) => {
  const { alwaysOneColor, text } = themePalettes[theme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
    face: { gap: scale(8), paddingHorizontal: scale(8) },
    item: { flexDirection: 'row', alignItems: 'center', gap: scale(4) },
    amount: { ...font({ size: 12, height: 16, weight: '600' }), color: text.primary },
    balance: { minWidth: scale(24), textAlign: 'center' }, // also before it is known
    smallFace: { gap: scale(4), paddingHorizontal: scale(6) },
    smallItem: { gap: scale(2) },
    smallAmount: font({ size: 11, height: 16, weight: '600' }),
    reached: { color: text.accent },
    oneColor: { color: alwaysOneColor.text },
  });
};
