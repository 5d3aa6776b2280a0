import Attention from '@assets/mascot/attention.svg';
import Cry from '@assets/mascot/cry.svg';
import Happy from '@assets/mascot/happy.svg';
import RedX from '@assets/mascot/redX.svg';
import Success from '@assets/mascot/success.svg';

const pictures = { cry: Cry, attention: Attention, happy: Happy, redX: RedX, success: Success };
const bigCry = { width: 233, height: 186 };

export type ZolvardImageType = keyof typeof pictures;

type Props = { type: ZolvardImageType; size?: 'small' | 'big' };

/** The keeper of the pets, in one of its moods; only the crying one has a big size. */
export function ImageZolvard({ type, size = 'small' }: Props) {
  const Picture = pictures[type];
  return <Picture {...(type === 'cry' && size === 'big' && bigCry)} />;
}
