import { CacheImage } from '@/components/controls/CacheImage/CacheImage';
import { Avatar } from '@/components/players/Avatar/Avatar';

type Props = {
  imageUrl?: string | null;
  /** Chooses the drawing of a player without a picture: the wallet address, else the name. */
  userId?: string;
  size: number;
};

/** A player in a list: the picture of a pet, else the player's own drawing. */
export function OtherUserAvatar({ imageUrl, userId, size }: Props) {
  return imageUrl ? (
    <CacheImage source={imageUrl} style={{ width: size, height: size, borderRadius: 6 }} />
  ) : (
    <Avatar userId={userId} size={size} />
  );
}
