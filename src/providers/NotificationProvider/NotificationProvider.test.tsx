import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render } from '@testing-library/react-native';
import { notifications } from '@/platform/notifications';
import { State } from '@/providers/AppStateProvider/AppStateProvider';
import { endNotices } from './localNotices';
import { NotificationProvider, useNotification } from './NotificationProvider';

const HOUR = 3_600_000;
const aged = (hours: number) => ({ id: 'player', createdAt: new Date(Date.now() - hours * HOUR).toISOString() });

const mockUser = { user: undefined as object | undefined, petsCount: 0, userUpdated: false };
const mockApp = { state: 4 as State };
const mockSettings = { pushDailyReminder: true };
const mockSaveToken = jest.fn(async () => ({ data: {} }));
const mockNavigate = jest.fn();
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => mockUser }));
jest.mock('@/providers/AppStateProvider/AppStateProvider', () => ({
  ...jest.requireActual<object>('@/providers/AppStateProvider/AppStateProvider'),
  useAppState: () => mockApp,
}));
jest.mock('@/navigation/core', () => ({ useMoves: () => ({ navigate: mockNavigate }) }));
jest.mock('@apollo/client/react', () => ({
  useQuery: () => ({ data: { notificationSettings: mockSettings } }),
  useApolloClient: () => ({ mutate: mockSaveToken }),
}));
jest.mock('@/platform/notifications', () => ({
  notifications: {
    isSupported: true,
    registerForPushNotificationsAsync: jest.fn(async () => 'push-token'),
    onTap: jest.fn(() => () => {}),
    schedule: jest.fn(async ({ title }: { title: string }) => `id of ${title}`),
    cancel: jest.fn(async () => {}),
    endAll: jest.fn(async () => {}),
  },
}));
const { schedule, cancel, endAll, onTap } = jest.mocked(notifications);

let service: ReturnType<typeof useNotification>;
function Screen() {
  service = useNotification();
  return null;
}

async function start(state: Partial<typeof mockUser> = {}) {
  Object.assign(mockUser, { user: aged(1), petsCount: 0, userUpdated: false }, state);
  const tree = () => (
    <NotificationProvider>
      <Screen />
    </NotificationProvider>
  );
  const { rerender } = await render(tree());
  await act(async () => {});
  return async (next: Partial<typeof mockUser>) => {
    Object.assign(mockUser, next);
    await rerender(tree());
    await act(async () => {});
  };
}

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockSettings.pushDailyReminder = true;
});

test('only a player without pets is reminded, a day after the account was made', async () => {
  await start({ petsCount: 1 });
  await start({ user: aged(25) });
  mockSettings.pushDailyReminder = false;
  await start();
  expect(schedule).not.toHaveBeenCalled();
  mockSettings.pushDailyReminder = true;
  await start();
  expect(schedule).toHaveBeenCalledTimes(1);
  expect(schedule.mock.calls[0]![1]).toBeCloseTo((23 * HOUR) / 1000, -1);
});

test('a notice takes the place of the earlier one of its kind', async () => {
  await start({ petsCount: 1 });
  await act(() => service.scheduleMoveToEarnFinished(3));
  expect(cancel).not.toHaveBeenCalled();
  await act(() => Promise.all([service.scheduleMoveToEarnFinished(3), service.cancelMoveToEarnFinished()]));
  expect(schedule).toHaveBeenCalledTimes(2);
  expect(cancel).toHaveBeenCalledTimes(2);
});

test('the push token goes to the server when it is new, and when the player has changed', async () => {
  const change = await start();
  expect(mockSaveToken).toHaveBeenCalledWith(expect.objectContaining({ variables: { token: 'push-token' } }));
  await change({ user: aged(2) });
  expect(mockSaveToken).toHaveBeenCalledTimes(1);
  await change({ userUpdated: true });
  expect(mockSaveToken).toHaveBeenCalledTimes(2);
  await change({ user: undefined, userUpdated: false });
  await change({ user: { ...aged(1), id: 'next player' } });
  expect(mockSaveToken).toHaveBeenCalledTimes(3);
});

test('a reminder on its way is not scheduled after its player has left', async () => {
  const order: string[] = [];
  schedule.mockImplementationOnce(async () => String(order.push('scheduled')));
  endAll.mockImplementationOnce(async () => void order.push('ended'));
  await start({ petsCount: 1 });
  await act(() => Promise.all([service.scheduleMoveToEarnFinished(3), endNotices()]));
  expect(order).toEqual(['scheduled', 'ended']);
});

test('the tap that started the app waits for its first screen', async () => {
  mockApp.state = State.loading;
  const change = await start();
  expect(onTap).not.toHaveBeenCalled();
  mockApp.state = State.loggedInWallet;
  await change({});
  expect(onTap).toHaveBeenCalledTimes(1);
});

test.each([
  ['pet-low-health', 1500, ['CollectionMain']],
  ['reward-earned', 1500, ['WalletRewardsTab']],
  ['social-task-completed', 1500, ['PlayTasksActive', { success: true }]],
  ['whatever comes', 0, ['Main']],
])('tapping "%s" opens its screen', async (type, delay, target) => {
  await start();
  const tap = onTap.mock.lastCall![0];
  await act(async () => void tap(undefined));
  await act(async () => void tap(type));
  expect(mockNavigate).toHaveBeenCalledTimes(delay ? 0 : 1);
  await act(async () => jest.advanceTimersByTime(delay));
  expect(mockNavigate.mock.calls).toEqual([target]);
});
