import First from '@assets/scenes/referral-level-first.svg';
import Second from '@assets/scenes/referral-level-second.svg';
import Third from '@assets/scenes/referral-level-third.svg';
import { Text } from 'react-native';
import { PromoCard } from '@/components/controls/PromoCard/PromoCard';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';

type Look = { colors: readonly [string, string]; Picture?: typeof First };

/** By the level's id. */
const looks: Partial<Record<string, Look>> = {
  First: { colors: ['#FE8B43', '#FDDDAE'], Picture: First },
  Second: { colors: ['#B57CEA', '#FFCAF8'], Picture: Second },
  Third: { colors: ['#5CA3D6', '#E7FCE5'], Picture: Third },
};
const unknownLook: Look = { colors: ['transparent', 'transparent'] };

type Props = {
  level: string;
  /** In percent. */
  boost: number;
  /** Given for a level that is explained: so many active referrals it takes. */
  invites?: number;
  /** Given for the player's own level: leads to what it has brought. */
  onButtonPress?: () => void;
};

/** What friends who play add to the daily rewards. */
export function BoostCard({ level, boost, invites, onButtonPress }: Props) {
  const { t } = useTexts();
  const { colors, Picture } = looks[level] ?? unknownLook;
  const size = onButtonPress ? { width: 90, height: 101 } : { width: 65, height: 73 };
  return (
    <PromoCard
      colors={colors}
      title={t('referrals.boostCards.cardTitle', { boost })}
      text={
        onButtonPress ? (
          t('referrals.boostCards.text')
        ) : (
          <>
            {t('referrals.boostCards.cardText')}
            <Text style={font({ weight: '700' })}>
              {invites}
              {t('referrals.boostCards.users')}
            </Text>
          </>
        )
      }
      textWidth="80%"
      button={onButtonPress && t('referrals.boostCards.button')}
      onButtonPress={onButtonPress}
      picture={Picture && <Picture {...size} />}
    />
  );
}
