import LuckyStrikeLeft from '@assets/scenes/game-lucky-strike-header-left.svg';
import LuckyStrikeRight from '@assets/scenes/game-lucky-strike-header-right.svg';
import MysteryLikesLeft from '@assets/scenes/game-mystery-likes-header-left.svg';
import MysteryLikesRight from '@assets/scenes/game-mystery-likes-header-right.svg';
import NftEvolutionLeft from '@assets/scenes/game-nft-evolution-header-left.svg';
import NftEvolutionRight from '@assets/scenes/game-nft-evolution-header-right.svg';
import NftRoyalLeft from '@assets/scenes/game-nft-royal-header-left.svg';
import NftRoyalRight from '@assets/scenes/game-nft-royal-header-right.svg';
import QuantumSpinLeft from '@assets/scenes/game-quantum-spin-header-left.svg';
import QuantumSpinRight from '@assets/scenes/game-quantum-spin-header-right.svg';
import TokenTellerLeft from '@assets/scenes/game-token-teller-header-left.svg';
import TokenTellerRight from '@assets/scenes/game-token-teller-header-right.svg';
import type { FC } from 'react';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import type { GameId } from '@/providers/MysteryGamesProvider/games';

type Picture = FC<{ width: number; height: number }>;

const pictures: Record<GameId, { left: Picture; right: Picture }> = {
  MysteriousLikes: { left: MysteryLikesLeft, right: MysteryLikesRight },
  Breeding: { left: NftEvolutionLeft, right: NftEvolutionRight },
  NftRoyale: { left: NftRoyalLeft, right: NftRoyalRight },
  LuckyStrike: { left: LuckyStrikeLeft, right: LuckyStrikeRight },
  QuantumSpin: { left: QuantumSpinLeft, right: QuantumSpinRight },
  Tokenteller: { left: TokenTellerLeft, right: TokenTellerRight },
};

/** What lies in a lower corner of a game's header. */
export function GamesNavigationIcon({ slug, type }: { slug: GameId; type: 'left' | 'right' }) {
  const { isSmallLayout } = useDimensions();
  const Picture = pictures[slug][type];
  const width = isSmallLayout ? 77 : 110; // beside the texts
  return <Picture width={width} height={(width * 90) / 110} />;
}
