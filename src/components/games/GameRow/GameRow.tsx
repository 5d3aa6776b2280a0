import type { ComponentProps, ReactNode } from 'react';
import { GameAmount } from '@/components/games/GameAmount/GameAmount';
import { HistoryRow } from '@/components/lists/HistoryRow/HistoryRow';
import { OtherUserAvatar } from '@/components/players/OtherUserAvatar/OtherUserAvatar';
import { scale } from '@/theme/scaling';
import { balanceFromWei, truncateEthAddress } from '@/utils/amounts';

export type Player = {
  /** A name, or the address of a wallet. */
  name?: string | null;
  address?: string | null;
  imageUrl?: string | null;
};

type Props = Pick<ComponentProps<typeof HistoryRow>, 'onPress' | 'disabled' | 'containerStyle'> & {
  player?: Player;
  /** The player's name if absent. */
  title?: string;
  /** In place of the player's face. */
  picture?: ReactNode;
  size?: number;
  text: ReactNode;
  amountWei: string;
  /** How the game stands, as the server names it; it colours the amount. */
  status?: string;
};

/** A game, or somebody who plays it, with what was staked or won. */
export function GameRow({ player, title, picture, size = 48, text, amountWei, status, ...row }: Props) {
  const name = player?.name || player?.address;
  return (
    <HistoryRow
      {...row}
      isFramed
      title={title ?? truncateEthAddress(name)}
      titleLines={title ? 3 : 1}
      picture={
        picture ?? (
          // Somebody without a name has a face, too: any but that of whoever looks.
          <OtherUserAvatar imageUrl={player?.imageUrl} userId={player?.address || name || '?'} size={scale(size)} />
        )
      }
      time={text}
    >
      <GameAmount amount={balanceFromWei(amountWei).valueLong} status={status} />
    </HistoryRow>
  );
}
