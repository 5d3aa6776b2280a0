import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';

const screens = { INVITES: ROUTES.REFERRALS_INVITES, ALL: ROUTES.REFERRALS_ALL } as const;
type Id = keyof typeof screens;

/** Between inviting and those who have come. */
export function NavigationReferrals({ currentNavigation }: { currentNavigation: Id }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <NavigationSwitcher
      items={[
        { id: 'INVITES', title: t('navigationBar.referrals.invites') },
        { id: 'ALL', title: t('navigationBar.referrals.all') },
      ]}
      current={currentNavigation}
      onSelect={(id: Id) => navigate(screens[id])}
      isWide
    />
  );
}
