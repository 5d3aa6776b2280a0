/*
 * Draws the switcher between the two marketplace sections, with titles looked up by id, and
 * navigates to the route that `screens` pairs with the chosen id.
 */
import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { scale, verticalScale } from '@/theme/scaling';

const screens = { ORDERS: ROUTES.MARKETPLACE_ACTIVE_ORDERS, MY_PROFILE: ROUTES.MARKETPLACE_MY_PROFILE } as const;
type Id = keyof typeof screens;
/**
 * Sets the order on screen. An id added to `screens` still compiles when it is left out here, but
 * gets no tab.
 */
const IDS: Id[] = ['ORDERS', 'MY_PROFILE'];

/** Between all offers and the player's own. */
export function NavigationMarketPlace({ currentNavigation }: { currentNavigation: Id }) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  return (
    <NavigationSwitcher
      items={IDS.map(id => ({ id, title: t(`MarketPlace.navigationBar.${id}`) }))}
      current={currentNavigation}
      onSelect={id => navigate(screens[id])}
      isWide
      containerStyle={{ marginHorizontal: scale(20), marginVertical: verticalScale(16) }}
    />
  );
}
