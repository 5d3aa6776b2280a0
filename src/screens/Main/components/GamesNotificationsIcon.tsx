import MysteryLikes from '@assets/scenes/game-mystery-likes-emblem.svg';
import { MYSTERY_GAMES } from '@/api/enums';

/** The picture of a game that has news to tell. */
export const GamesNotificationsIcon = ({ slug, size = 24 }: { slug: string; size?: number }) =>
  slug === MYSTERY_GAMES.mysteryLikes && <MysteryLikes width={size} height={size} />;
