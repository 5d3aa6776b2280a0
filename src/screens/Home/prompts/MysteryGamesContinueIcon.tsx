import MysteryLikes from '@assets/scenes/game-mystery-likes-emblem.svg';
import NftRoyal from '@assets/scenes/game-nft-royal-emblem.svg';
import Both from '@assets/scenes/home-continue-both.svg';
import { MYSTERY_GAMES } from '@/api/enums';

const pictures = { [MYSTERY_GAMES.mysteryLikes]: MysteryLikes, [MYSTERY_GAMES.nftRoyal]: NftRoyal };
export type DuelId = keyof typeof pictures;

/** The emblem of a duel; without one, of both together. */
export function MysteryGamesContinueIcon({ slug, size = 48 }: { slug?: DuelId; size?: number }) {
  const Picture = slug ? pictures[slug] : Both;
  return <Picture width={size} height={size} />;
}
