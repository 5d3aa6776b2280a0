/*
 * Shows the small marks in rows: coin, rank and state icons, flags, status pills, labels, dividers
 * and mascot pictures. Most rows map a list of slugs to one component, and the slug serves as the
 * React key too, so a list must not hold the same one twice. It keeps no state of its own.
 */
import { CoinIcon } from '@/components/controls/CoinIcon/CoinIcon';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { CircleDivider, Divider } from '@/components/controls/Divider/Divider';
import { FlagIcons } from '@/components/controls/FlagIcons/FlagIcons';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { StatusIcon } from '@/components/controls/StatusIcon/StatusIcon';
import { TagStatus } from '@/components/controls/TagStatus/TagStatus';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { RankIcon, RanksSlugs } from '@/components/pets/RankIcon/RankIcon';
import { LANGUAGES } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

/**
 * Written out by hand, so a new coin shows up here after its slug is added.
 */
const COINS = ['BNB', 'BUSD', 'ZLV', 'ZLV_GOLD', 'ZLVP', 'VZLVP', 'VZLV', 'STORE'];

export default function Badges() {
  const { t } = useTexts();
  // The ranks row puts free and starter in front of RanksSlugs, which it doesn't change. The flags
  // follow LANGUAGES, so a new language brings its flag along. The pills are declared as const to
  // keep the literal types that status takes, and they add DEFAULT to the four states of the row
  // above. ZLV and the crying mascot are drawn a second time to compare a given size with the
  // default one.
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
      <Sample name="languages" row>
        {LANGUAGES.map(language => (
          <FlagIcons key={language} slug={language} />
        ))}
      </Sample>
      <Sample name="pills" row>
        {(['CONFIRMED', 'PENDING', 'UNLOCK', 'FAILED', 'DEFAULT'] as const).map(status => (
          <TagStatus key={status} status={status} text={t('general.comingSoon')} icon={<StatusIcon slug={status} />} />
        ))}
      </Sample>
      <Sample name="current label">
        <CurrentLabel />
        <CurrentLabel text="+25" withIcon={false} />
        <CurrentLabel text={t('general.KEYS.totalSuccessfulOrders')} />
      </Sample>
      <Sample name="dividers">
        <Divider />
        <Sample name="" row>
          <TypoText>{t('general.KEYS.numberAndLevel', { level: 3 })}</TypoText>
          <CircleDivider />
          <TypoText>{t('general.KEYS.numberAndHealth', { health: 80 })}</TypoText>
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
