import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import type { RouteName, RouteParams } from './routes';
import { innerScreens } from './screenGroup';
import { Stack } from './Stack';

const Tabs = createBottomTabNavigator<RouteParams>();

type InnerProps = { of: RouteName; without?: RouteName };

/** The screens inside a route as tabs that they switch themselves: no bar is drawn, and going back never switches. */
export const InnerTabs = ({ of, without }: InnerProps) => (
  <Tabs.Navigator tabBar={() => null} backBehavior="none" screenOptions={{ headerShown: false }}>
    {innerScreens(of, without)}
  </Tabs.Navigator>
);

export const innerTabs = (of: RouteName) => () => <InnerTabs of={of} />;

/** The screens inside a route as a stack, with what they share around it. */
export const innerStack =
  (of: RouteName, Provider: ComponentType<{ children: ReactNode }> = Fragment) =>
  () => (
    <Provider>
      <Stack.Navigator screenOptions={{ headerShown: false }}>{innerScreens(of)}</Stack.Navigator>
    </Provider>
  );
