import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';

/** Between the player's pets and the mystery boxes. */
export function NavigationCollections({ currentNavigation }: { currentNavigation: 'COLLECTIONS' | 'MYSTERY' }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <NavigationSwitcher
      items={[
        { id: 'COLLECTIONS', title: t('navigationBar.collections.collection') },
        { id: 'MYSTERY', title: t('navigationBar.collections.mystery') },
      ]}
      current={currentNavigation}
      onSelect={id => navigate(id === 'COLLECTIONS' ? ROUTES.COLLECTION_MAIN : ROUTES.MYSTERY_BOX_MAIN)}
      isWide
      containerStyle={{ marginHorizontal: scale(20), marginVertical: verticalScale(16) }}
    />
  );
}
