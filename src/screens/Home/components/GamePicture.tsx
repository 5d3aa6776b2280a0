import LuckyStrike from '@assets/scenes/game-lucky-strike-card.svg';
import MysteryLikes from '@assets/scenes/game-mystery-likes-card.svg';
import NftEvolution from '@assets/scenes/game-nft-evolution-card.svg';
import NftRoyal from '@assets/scenes/game-nft-royal-card.svg';
import QuantumSpin from '@assets/scenes/game-quantum-spin-card.svg';
import TokenTeller from '@assets/scenes/game-token-teller-card.svg';
import type { FC } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import { Later } from '@/components/frame/Later/Later';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import type { GameId } from '@/providers/MysteryGamesProvider/games';

const stills: Record<GameId, FC<{ width: string; height: string }>> = {
  MysteriousLikes: MysteryLikes,
  Breeding: NftEvolution,
  NftRoyale: NftRoyal,
  LuckyStrike,
  QuantumSpin,
  Tokenteller: TokenTeller,
};

type Props = { id: GameId; isPlaying?: boolean; style: StyleProp<ViewStyle> };

/** A game's picture, which begins to move when the rest of the screen stands. */
export function GamePicture({ id, isPlaying = true, style }: Props) {
  const { isSplashAnimationComplete } = useAppLoading();
  const Still = stills[id];
  return (
    <Animation
      animation={id}
      isPlaying={isPlaying && isSplashAnimationComplete}
      isCalm
      still={
        <Later>
          <Still width="100%" height="100%" />
        </Later>
      }
      style={style}
    />
  );
}
