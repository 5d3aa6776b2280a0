import { useApolloClient } from '@apollo/client/react';
import Picture from '@assets/scenes/games-join-sheet.svg';
import { StyleSheet, Text, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { StakeSheet } from '@/components/games/Stake/StakeSheet';
import { useGameStake } from '@/components/games/Stake/useGameStake';
import { toastBanned, toastGameAlreadyStarted } from '@/components/games/toasts';
import { GamingWalletChangeFeature } from '@/components/payment/PvpBonus/GamingWalletChangeFeature';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';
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
  const { theme } = useTheme();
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

  const title = t('HomeScreen.ConfirmPlayModal.title');
  const amount = priceString(balanceFromWei(offer.zlvAmountWei).valueLong, Coin.vzlv);
  return (
    <StakeSheet stake={stake} label={`${title}${amount}?`} button={t('general.BUTTONS.startPlaying')}>
      <View style={styles.content}>
        <View>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={<Picture />}
            titleComponent={
              <>
                {title}
                <Text style={{ color: themePalettes[theme].text.accent }}>{amount}</Text>?
              </>
            }
            text={t('HomeScreen.ConfirmPlayModal.text')}
          />
        </View>
        {duel.describeOffer?.(offer)}
        {creator && (
          <PlayVSBlock
            own={{ label: t('general.KEYS.yourNFT') }}
            opponent={{ label: t('general.KEYS.opponentsNFT'), player: creator }}
            alert={t(duel.warning)}
          />
        )}
        <GamingWalletChangeFeature />
      </View>
    </StakeSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: verticalScale(12), paddingVertical: verticalScale(32) } });
