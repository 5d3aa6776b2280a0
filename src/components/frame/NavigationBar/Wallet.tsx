import { StyleSheet, View } from 'react-native';
import { Icon, ICON_NAMES } from '@/components/controls/Icon/Icon';
import { TooltipGuide } from '@/components/dialogs/TooltipGuide/TooltipGuide';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { State, useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { useBalances } from '@/providers/WalletProvider/WalletProvider';
import { themePalettes } from '@/theme/palettes';
import { scale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { statisticsFormatter } from '@/utils/numbers';
import { BalancesButton, FiguresButton } from './FiguresButton';

const COINS = ['bnb', 'zlvp', 'zlv'] as const;

/** The player's energy and coins, which lead to their screens. */
export function Wallet({ isOneColor = false }: { isOneColor?: boolean }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { user } = useUser();
  const { config } = useConfig();
  const { state } = useAppState();
  const { walletBalance } = useBalances();
  const { navigateToEnergy, navigateToWallet } = useNavigation();

  const threshold = config?.rewardEnergyThreshold;
  const isReached = threshold != null && user != null && Number(user.energy) >= Number(threshold);
  const energy = statisticsFormatter(user?.energy || 0);
  return (
    <View style={styles.row}>
      <FiguresButton
        aria-label={`${t('moveToEarn.summary.energy')} ${energy}`}
        isOneColor={isOneColor}
        onPress={navigateToEnergy}
        items={[
          {
            name: ICON_NAMES.ENERGY,
            renderIcon: size => <Icon name={ICON_NAMES.ENERGY} size={size} />,
            value: energy,
            valueStyle: isReached && { color: themePalettes[theme].text.accent },
          },
        ]}
      />
      <TooltipGuide
        showKey="Wallet"
        placement="bottom"
        content={t('navigationBar.tooltip')}
        shouldShow={state === State.loggedInWallet}
      >
        <BalancesButton
          wallet={t('wallet.screenTitle')}
          isOneColor={isOneColor}
          onPress={navigateToWallet}
          balances={COINS.map(coin => ({
            coin: coin.toUpperCase(),
            value: walletBalance?.[coin].presentationValueShort,
          }))}
        />
      </TooltipGuide>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: scale(6) } });
