import type { ReactNode } from 'react';
import { TransactionSummary } from '@/components/controls/TransactionSummary/TransactionSummary';
import { exactAmount } from '@/components/games/Stake/useGameStake';
import { CheckoutSuccessScreen } from '@/components/payment/CheckoutSuccessScreen/CheckoutSuccessScreen';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useTexts } from '@/i18n/useTexts';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { gameOf } from '@/providers/MysteryGamesProvider/games';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
import type { Duel } from './duel';
import { useDuel } from './useDuel';

type Props = {
  duel: Duel;
  amountWei: string;
  /** What the game is about. */
  children?: ReactNode;
};

/** An own game is there, and the player has the first turn. */
export function DuelCreatedScreen({ duel, amountWei, children }: Props) {
  const { t } = useTexts();
  const { replace, goBack, blockHardwareBack } = useNavigation();
  const { game } = useDuel(duel);
  useOnFocus(blockHardwareBack);

  function play() {
    if (game) return replace(gameOf(duel.id).round!, { isNewCreated: true });
    goBack();
    toastErrorUnknown();
  }

  return (
    <CheckoutSuccessScreen
      title={t(`${duel.createdText}.title`)}
      text={t(`${duel.createdText}.text`)}
      AdditionalComponent={children}
      TransactionDetailsComponent={
        <TransactionSummary
          values={[
            {
              key: t('general.KEYS.type'),
              value: t('HomeScreen.EnterCoinsAmountScreen.confirmTransaction.valueType', {
                game: t(`HomeScreen.GamesBlock.games.${duel.id}.title`),
              }),
            },
            { key: t('checkout.fields.from'), value: t('checkout.fields.gamingWallet') },
            {
              key: t('checkout.fields.totalSummary'),
              value: priceString(exactAmount(BigInt(amountWei)), Coin.vzlv),
            },
          ]}
        />
      }
      buttonMainText={t('general.BUTTONS.startPlaying')}
      onPressButtonMain={play}
    />
  );
}
