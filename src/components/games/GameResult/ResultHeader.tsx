import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { type TextKey, textKey } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import type { GameId } from '@/providers/MysteryGamesProvider/games';
import { font } from '@/theme/font';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';
import { balanceFromWei } from '@/utils/amounts';
import { Coin } from '@/utils/coins';
import { priceString } from '@/utils/prices';

/** How a game has ended for the player, as the server names it. */
export type Outcome = 'Won' | 'Lost' | 'Draw' | 'Refund' | 'WaitingForOpponent';

type PlaceOf<Key> = Key extends `${infer Place}.Won.textOne` ? Place : never;

/** Where the catalogue keeps a game's words about its outcomes. */
const texts = {
  MysteriousLikes: 'HomeScreen.MysteryLikes.MysteryLikesSelectRangeFinish',
  NftRoyale: 'HomeScreen.NftRoyal.NftRoyalGameHistory',
  LuckyStrike: 'HomeScreen.LuckyStrike.LuckyStrikeHistoryBlockHeader',
  Tokenteller: 'HomeScreen.Tokenteller.TokenTellerHistoryBlockHeader',
} satisfies { [Id in GameId]?: PlaceOf<TextKey> };

/** The games that have such words. */
export type GameWithResult = keyof typeof texts;

type Props = {
  type: GameWithResult;
  status: Outcome;
  /** Shown to who has won. */
  prizeWei: string;
  /** For the coloured cover. */
  isBig?: boolean;
  /** Stands between the animation and the title. */
  children?: ReactNode;
};

/** What became of a game, in a picture and a few words. */
export function ResultHeader({ type, status, prizeWei, isBig = false, children }: Props) {
  const { t } = useTexts();
  const { theme } = useTheme();
  const say = (name: string) => {
    const key = textKey(`${texts[type]}.${status}.${name}`);
    return key && t(key);
  };
  const color = isBig ? themePalettes.light.text.white : themePalettes[theme].text.accent;
  return (
    <BlockHeader
      type="emptyState"
      emptyStateIcon={<Animation animation={status} style={styles.animation} />}
      componentBetweenImageAndText={children}
      title={say('title')}
      textComponent={
        status === 'Won' ? (
          <>
            {say('textOne')}
            <Text style={[styles.prize, { color }]}>{priceString(balanceFromWei(prizeWei).valueLong, Coin.vzlv)}</Text>
            {say('textTwo')}
          </>
        ) : (
          say('text')
        )
      }
      isOnlyWhite={isBig}
      isBig={isBig}
    />
  );
}

const styles = StyleSheet.create({
  animation: { width: 230 },
  prize: font({ size: 15, height: 22, weight: '700' }),
});
