import type { NavigationState } from '@react-navigation/native';
import { lazy } from 'react';
import { navigate, root } from '@/navigation/core';
import { parentsOf, type RouteName, ROUTES } from '@/navigation/routes';
import { wait } from '@/utils/delays';
import { App as Game } from './App.tsx';

const Kit = lazy(async () => ({ default: (await import('@/screens/Kit/Kit')).Kit }));

/**
 * Stands in for App.tsx when the bundler runs with SANDBOX=1: the same app, with a door to each of its screens, and the
 * page of controls at /kit.
 */
export const App = globalThis.location?.pathname === '/kit' ? Kit : Game; // phones have no address

const PATIENCE = 20_000; // on a busy machine

/** The names of the screens that are shown, outermost first. */
function shownScreens() {
  const names: string[] = [];
  for (let state = root.getRootState(); state;) {
    const route = state.routes[state.index]!;
    names.push(route.name);
    state = route.state as NavigationState;
  }
  return names;
}

/** Waits until the player is known, opens a screen, and answers when it is shown; fails if it can't be. */
async function openScreen(name: RouteName, params?: object) {
  if (!Object.values(ROUTES).includes(name)) throw new Error(`There is no screen "${name}"`);
  const end = Date.now() + PATIENCE;
  const until = async (isTrue: () => boolean, problem: () => string) => {
    while (!isTrue()) {
      if (Date.now() > end) throw new Error(problem());
      await wait(50);
    }
  };

  await until(root.isReady, () => 'The app shows no screen yet');
  const [top = name] = parentsOf(name);
  if (!root.getRootState()?.routeNames.includes(top))
    throw new Error(`"${name}" isn't open to this player, who stands on ${shownScreens().join(' / ')}`);
  navigate(name, params);
  await until(
    () => shownScreens().includes(name),
    () => `"${name}" led to ${shownScreens().join(' / ') || 'an error'}`,
  );
}

Object.assign(globalThis, { openScreen });
