import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { root } from '@/navigation/core';
import { ROUTES } from '@/navigation/routes';
import { Stack } from '@/navigation/Stack';
import { type AppNavigation, useNavigation } from './useNavigation';

const mockFlags = { isGameInIteration: false, isGameMaintenance: false, setIsGameMaintenanceModal: jest.fn() };
const mockToast = jest.fn();
jest.mock('@/providers/PlayProvider/PlayProvider', () => ({
  playContextConfig: {},
  useIsGameInIteration: () => mockFlags.isGameInIteration,
}));
jest.mock('@/providers/ZlvApolloProvider/ZlvApolloProvider', () => ({ useApollo: () => mockFlags }));
jest.mock('@/providers/errors/toasts', () => ({ toastError: (title: string) => mockToast(title) }));

let navigation: AppNavigation;
function Screen() {
  navigation = useNavigation();
  return null;
}

const { MAIN, PLAY_TASKS, WALLET_SETTINGS } = ROUTES;
const open = () => root.getRootState()!.routes.map(({ name }) => name);

async function start(flags: Partial<typeof mockFlags> = {}) {
  Object.assign(mockFlags, { isGameInIteration: false, isGameMaintenance: false }, flags);
  await render(
    <NavigationContainer ref={root}>
      <Stack.Navigator>
        <Stack.Screen name={MAIN} component={Screen} />
        <Stack.Screen name={WALLET_SETTINGS} component={Screen} />
        <Stack.Screen name={PLAY_TASKS} component={Screen} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.navigate(WALLET_SETTINGS));
}

test.each([
  ['opens them over the open screen', {}, false, [MAIN, WALLET_SETTINGS, PLAY_TASKS], 0, 0],
  ['leaves nothing else open when asked to', {}, true, [MAIN, PLAY_TASKS], 0, 0],
  ['tells about maintenance instead', { isGameMaintenance: true }, true, [MAIN, WALLET_SETTINGS], 0, 1],
  ['tells that rewards are counted first', { isGameMaintenance: true, isGameInIteration: true }, false, [MAIN], 1, 0],
])('the way to the tasks %s', async (_, flags, fromStart, screens, toasts, dialogs) => {
  await start(flags);
  await act(async () => navigation.navigateToTasks(fromStart));
  expect(open()).toEqual(screens);
  expect(mockToast).toHaveBeenCalledTimes(toasts);
  expect(mockFlags.setIsGameMaintenanceModal).toHaveBeenCalledTimes(dialogs);
});

test('a screen that prevents it is not left by any move', async () => {
  await start();
  await act(async () => navigation.preventGoingBack());
  for (const leave of [
    () => navigation.goBack(),
    () => navigation.replace(PLAY_TASKS),
    () => navigation.reset(MAIN),
    () => navigation.navigate(MAIN),
  ]) {
    await act(async () => leave());
  }
  expect(open()).toEqual([MAIN, WALLET_SETTINGS]);
});

beforeEach(() => jest.clearAllMocks());
