import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useIsFocused } from '@react-navigation/native';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { StakeAmount } from '@/components/games/Stake/StakeAmount';
import { StakeConfirmation } from '@/components/games/Stake/StakeConfirmation';
import { exactAmount, useGameStake } from '@/components/games/Stake/useGameStake';
import { toastBanned } from '@/components/games/toasts';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import { useAmount } from '@/hooks/useAmount';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useRecord } from '@/providers/loaders/useRecord';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesFlex } from '@/theme/styles';
import { balanceFromWei, isMore } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { isIOS } from '@/utils/env';
import { priceString } from '@/utils/prices';
import type { Duel } from './duel';
import { StakeLimits } from './StakeLimits';
import { useDuel } from './useDuel';
import { useDuelRules } from './useDuelRules';

type Props = {
  duel: Duel;
  /** Asks the server for the game; none when the player hasn't chosen yet what it is about. */
  create?: (client: ApolloClient, zlvAmountWei: string) => Promise<{ id: string }>;
  /** What was chosen lies below, and makes way together with this screen. */
  isAboveChoice?: boolean;
};

/** How much an own game is about. */
export function DuelStakeScreen({ duel, create, isAboveChoice = false }: Props) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { navigate, replace, replaceBoth } = useNavigation();
  const { hold } = useDuel(duel);
  const { rules, ...record } = useDuelRules(duel, { isActive: false });
  const { data } = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false });
  const available = data && BigInt(data.zlvBalance.available);
  const [min, max] = [BigInt(rules?.minWei ?? 0), rules?.maxWei ? BigInt(rules.maxWei) : undefined];

  const errors = 'HomeScreen.EnterCoinsAmountScreen.error';
  const amount = useAmount({
    missing: t('withdrawScreen.errors.amountRequired'),
    unfinished: t(`${errors}.digits`),
    rules: [
      { isBroken: wei => isMore(wei, available), error: t(`${errors}.max`) },
      {
        isBroken: wei => isMore(wei, max),
        error: t(`${errors}.maxStake`, { amount: priceString(exactAmount(max), Coin.vzlv) }),
      },
      {
        isBroken: wei => wei < min,
        error: t(`${errors}.minStake`, { amount: priceString(exactAmount(min), Coin.vzlv) }),
      },
    ],
  });
  const amountWei = String(amount.wei);
  const stake = useGameStake({
    game: duel.id,
    isOpen: useIsFocused(),
    holdings: duel.stakes(),
    rules: record,
    price: amount.wei,
    send: () => create!(client, amountWei),
    onStaked(game) {
      hold(game);
      (isAboveChoice ? replaceBoth : replace)(duel.routes.created, { amountWei });
    },
    refuse: code =>
      code === 'NFTROYALE_BANNED'
        ? {
            tell() {
              navigate(gameOf(duel.id).main);
              void toastBanned();
            },
          }
        : undefined,
    type: t('HomeScreen.EnterCoinsAmountScreen.confirmTransaction.valueType', {
      game: t(`HomeScreen.GamesBlock.games.${duel.id}.title`),
    }),
  });

  return (
    <KeyboardAvoidingView behavior={isIOS ? 'padding' : 'height'} style={stylesFlex()}>
      <Page>
        <NavigationBar
          filled={false}
          needTail={false}
          backIcon="leftArrow"
          title={t('HomeScreen.EnterCoinsAmountScreen.screenTitle')}
        />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <StakeAmount
            amount={amount}
            placeholder="0.0"
            available={available === undefined ? undefined : balanceFromWei(available).valueLong}
            max={exactAmount(available && isMore(available, max) ? max : available)}
            onTopUp={stake.topUp}
          />
          <StakeLimits rules={rules} />
        </ScrollView>
        {stake.isFailed && <LoadFailed isSmall onRetry={stake.retry} />}
        <ButtonsBottom
          safe
          title={t('general.BUTTONS.createGame')}
          loading={stake.isLoading}
          disabled={stake.isDisabled || !amount.isReady}
          onPress={create ? stake.confirm : () => toastErrorUnknown()}
        />
        <StakeConfirmation stake={stake} />
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingVertical: verticalScale(24) },
});
