import { Icon } from '@/components/controls/Icon/Icon';
import { LabelledRow } from '@/components/controls/LabelledRow/LabelledRow';
import { SocialNetworkCard } from '@/components/players/SocialNetworkCard/SocialNetworkCard';
import { useTexts } from '@/i18n/useTexts';

const PLATFORMS = ['instagram', 'tiktok', 'twitter', 'facebook'] as const;

type ReferralPlayer = { energy?: number | null } & {
  [Platform in (typeof PLATFORMS)[number]]?: { username?: string | null } | null;
};

/** What a player has collected today, and where else they can be found. */
export function ReferralExtendedInfo({ user }: { user: ReferralPlayer }) {
  const { t } = useTexts();
  return (
    <>
      <LabelledRow
        icon={<Icon name="energy" size={24} />}
        title={t('referrals.modalReferee.energy')}
        value={user.energy ?? 0}
      />
      {PLATFORMS.map(platform => {
        const platformUsername = user[platform]?.username;
        return platformUsername ? (
          <SocialNetworkCard key={platform} withLink socialTask={{ platform, platformUsername }} />
        ) : null;
      })}
    </>
  );
}
