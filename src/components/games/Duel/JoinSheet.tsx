import { useApolloClient } from '@apollo/client/react';
import Picture from '@assets/scenes/games-join-sheet.svg';
import { StakeQuestion } from '@/components/games/Stake/StakeQuestion';
import { useGameStake } from '@/components/games/Stake/useGameStake';
import { toastBanned, toastGameAlreadyStarted } from '@/components/games/toasts';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import type { Duel, Offer } from './duel';
import { PlayVSBlock } from './PlayVSBlock';
import { useDuel } from './useDuel';

type Props = {
  duel: Duel;
  offer: Offer;
  /** Somebody else was faster. */
  onTaken: () => unknown;
};

/** Opens with the offer that the player has pressed, and lets them join for the same stake. */
export function JoinSheet({ duel, offer, onTaken }: Props) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { play } = useDuel(duel);
  const creator = duel.creatorOf(offer);
  const stake = useGameStake({
    game: duel.id,
    holdings: duel.stakes(offer.id),
    price: BigInt(offer.zlvAmountWei),
    send: () => duel.join(client, offer),
    onStaked: play,
    refuse(code) {
      if (code === 'NFTROYALE_BANNED') return { tell: toastBanned };
      if (!code.endsWith('_GAME_UNJOINABLE')) return undefined;
      return {
        closes: true,
        tell() {
          void toastGameAlreadyStarted();
          onTaken();
        },
      };
    },
  });
  useOnOpen(stake.open);

  return (
    <StakeQuestion
      stake={stake}
      picture={<Picture />}
      title={t('HomeScreen.ConfirmPlayModal.title')}
      text={t('HomeScreen.ConfirmPlayModal.text')}
      button={t('general.BUTTONS.startPlaying')}
    >
      {duel.describeOffer?.(offer)}
      {creator && (
        <PlayVSBlock
          own={{ label: t('general.KEYS.yourNFT') }}
          opponent={{ label: t('general.KEYS.opponentsNFT'), player: creator }}
          alert={t(duel.warning)}
        />
      )}
    </StakeQuestion>
  );
}
