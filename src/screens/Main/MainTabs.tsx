import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ROUTES, type RouteParams } from '@/navigation/routes';
import { innerScreens } from '@/navigation/screenGroup';

const Tabs = createBottomTabNavigator<RouteParams>();

export const MainTabs = () => (
  <Tabs.Navigator
    backBehavior="none"
    screenOptions={{
      headerShown: false,
      lazy: false,
      freezeOnBlur: true,
      tabBarIcon: () => null,
      tabBarIconStyle: { display: 'none' },
      tabBarLabelStyle: { fontSize: 9 },
    }}
  >
    {innerScreens(ROUTES.MAIN)}
  </Tabs.Navigator>
);
