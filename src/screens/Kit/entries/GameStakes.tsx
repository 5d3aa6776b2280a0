/*
 * Opens the stake sheet in four conditions without a real stake behind it. Stake builds a
 * stand-alone stake object through useStake, hands it to StakeSheet and opens it with a button.
 * The screen varies the condition by passing a few changed fields.
 */
import { MYSTERY_GAMES } from '@/api/enums';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { StakeSheet } from '@/components/games/Stake/StakeSheet';
import type { GameStake } from '@/components/games/Stake/useGameStake';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { toWei } from '@/utils/amounts';
import { Sample } from '../Sample';

/**
 * An async function with an empty body, so callers that await retry, stake or leaveFor get a
 * promise that resolves at once.
 */
const nothing = async () => {};

/** As `useGameStake` would answer it. */
function useStake(changes: Partial<GameStake>): GameStake {
  const { t } = useTexts();
  // The sheet and its confirmation open separately: open shows the first, confirm the second.
  // Since stake does nothing, it leaves both as they are.
  const sheet = useVisibleHook();
  const confirmation = useVisibleHook();
  // The changes are spread last and win over the defaults. The flags are plain values, not worked
  // out from the amounts: with isEnough false, available is still 100 against a price of 15.
  return {
    game: MYSTERY_GAMES.luckyStrike,
    isOpen: sheet.isVisible,
    open: sheet.open,
    close: sheet.close,
    available: toWei(100),
    priceWei: toWei(15),
    isLoading: false,
    isFailed: false,
    retry: nothing,
    isEnough: true,
    isBusy: false,
    isCovered: false,
    isDisabled: false,
    confirm: confirmation.open,
    confirmation: {
      isVisible: confirmation.isVisible,
      close: confirmation.close,
      type: undefined,
      rows: [{ key: t('general.KEYS.ticketsAmount'), value: '3' }],
    },
    stake: nothing,
    leaveFor: nothing,
    topUp: confirmation.close,
    ...changes,
  };
}

/**
 * Each Stake calls the hook for itself, so the four sheets open and close independently. The 15 in
 * the button's text is written by hand and must be kept equal to priceWei.
 */
function Stake({ title, changes = {} }: { title: string; changes?: Partial<GameStake> }) {
  const { t } = useTexts();
  const stake = useStake(changes);
  return (
    <>
      <Button size="md" title={title} onPress={stake.open} />
      <StakeSheet
        stake={stake}
        label={title}
        button={t('general.BUTTONS.purchaseFor', { amount: '15 VZLV' })}
        notice={<AlertCard text={t('HomeScreen.NftEvolution.breedCost.alert')} />}
      >
        <BlockHeader type="emptyState" title={title} text={t('HomeScreen.ConfirmPlayModal.text')} />
        <GamingWalletChangeFeature />
      </StakeSheet>
    </>
  );
}

export default function GameStakes() {
  const { t } = useTexts();
  return (
    <Sample name="stakes" row>
      <Stake title={t('general.BUTTONS.startPlaying')} />
      <Stake title={t('general.BUTTONS.topUpBalance')} changes={{ isEnough: false }} />
      <Stake title={t('general.BUTTONS.tryAgain')} changes={{ isFailed: true, isDisabled: true }} />
      <Stake title={t('general.loading')} changes={{ isBusy: true, isDisabled: true }} />
    </Sample>
  );
}
