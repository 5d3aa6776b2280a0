import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { CircleDivider, Divider } from '@/components/controls/Divider/Divider';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TagStatus } from '@/components/controls/TagStatus/TagStatus';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { RankIcon, RanksSlugs } from '@/components/pets/RankIcon/RankIcon';
import { Sample } from '../Sample';

const COINS = ['BNB', 'BUSD', 'ZLV', 'ZLV_GOLD', 'ZLVP', 'VZLVP', 'VZLV', 'STORE'];

export default function Badges() {
  return (
    <>
      <Sample name="coins" row>
        {COINS.map(slug => (
          <CoinIcon key={slug} slug={slug} />
        ))}
        <CoinIcon slug="ZLV" size={48} />
      </Sample>
      <Sample name="ranks" row>
        {['free', 'starter', ...RanksSlugs].map(slug => (
          <RankIcon key={slug} slug={slug} size={48} />
        ))}
      </Sample>
      <Sample name="states" row>
        {['CONFIRMED', 'PENDING', 'UNLOCK', 'FAILED'].map(slug => (
          <StatusIcon key={slug} slug={slug} />
        ))}
      </Sample>
      <Sample name="pills" row>
        {(['CONFIRMED', 'PENDING', 'UNLOCK', 'FAILED', 'DEFAULT'] as const).map(status => (
          <TagStatus key={status} status={status} text={status} icon={<StatusIcon slug={status} />} />
        ))}
      </Sample>
      <Sample name="current label">
        <CurrentLabel />
        <CurrentLabel text="+25" withIcon={false} />
        <CurrentLabel text="Организация, которой вы помогаете прямо сейчас" />
      </Sample>
      <Sample name="dividers">
        <Divider />
        <Sample name="" row>
          <TypoText>Level 3</TypoText>
          <CircleDivider />
          <TypoText>Adult</TypoText>
        </Sample>
      </Sample>
      <Sample name="mascot" row>
        <ImageZolvard type="cry" />
        <ImageZolvard type="attention" />
        <ImageZolvard type="redX" />
        <ImageZolvard type="happy" />
        <ImageZolvard type="success" />
        <ImageZolvard type="cry" size="big" />
      </Sample>
    </>
  );
}
