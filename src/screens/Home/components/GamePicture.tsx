import LuckyStrike from '@assets/scenes/game-lucky-strike-card.svg';
import MysteryLikes from '@assets/scenes/game-mystery-likes-card.svg';
import NftEvolution from '@assets/scenes/game-nft-evolution-card.svg';
import NftRoyal from '@assets/scenes/game-nft-royal-card.svg';
import QuantumSpin from '@assets/scenes/game-quantum-spin-card.svg';
import TokenTeller from '@assets/scenes/game-token-teller-card.svg';
import type { FC } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Animation } from '@/components/controls/Animation/Animation';
import type { AnimationName } from '@/components/controls/Animation/animations';
import { Later } from '@/components/frame/Later/Later';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import type { GameId } from '@/providers/MysteryGamesProvider/games';

/** A drawing, until its film plays. */
const pictures: Record<GameId, { Still: FC<{ width: string; height: string }>; film: AnimationName }> = {
  MysteriousLikes: { Still: MysteryLikes, film: 'MysteriousLikes' },
  Breeding: { Still: NftEvolution, film: 'Breeding' },
  NftRoyale: { Still: NftRoyal, film: 'NftRoyale' },
  LuckyStrike: { Still: LuckyStrike, film: 'LuckyStrike' },
  QuantumSpin: { Still: QuantumSpin, film: 'QuantumSpin' },
  Tokenteller: { Still: TokenTeller, film: 'Tokenteller' },
};

type Props = { id: GameId; isPlaying?: boolean; style: StyleProp<ViewStyle> };

/** A game's picture, which begins to move when the rest of the screen stands. */
export function GamePicture({ id, isPlaying = true, style }: Props) {
  const { isSplashAnimationComplete } = useAppLoading();
  const { Still, film } = pictures[id];
  return (
    <Animation
      animation={film}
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
