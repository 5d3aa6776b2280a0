import { type BottomTabScreenProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, Fragment, type ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { isWeb } from '@/utils/env';
import type { RouteName, RouteParams } from './routes';
import { innerScreens } from './screenGroup';
import { Stack } from './Stack';

const Tabs = createBottomTabNavigator<RouteParams>();

/**
 * The tabs behind the one in front, which stays there while a screen lies over all of them: the browser neither lays them
 * out nor draws them, nor gives them the focus. They keep their place in a scroll.
 */
export function restBehind({ navigation, route }: BottomTabScreenProps<RouteParams>) {
  const { routes, index } = navigation.getState();
  return { sceneStyle: isWeb && routes[index]?.key !== route.key && styles.covered };
}

type InnerProps = { of: RouteName; without?: RouteName };

/** The screens inside a route as tabs that they switch themselves: no bar is drawn, and going back never switches. */
export const InnerTabs = ({ of, without }: InnerProps) => (
  <Tabs.Navigator
    tabBar={() => null}
    backBehavior="none"
    screenOptions={scene => ({ ...restBehind(scene), headerShown: false })}
  >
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

const styles = StyleSheet.create({ covered: { contentVisibility: 'hidden' } as ViewStyle });
