import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useAppState } from '@/providers/AppStateProvider/AppStateProvider';
import { PullToRefresh } from './PullToRefresh';

jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => ({}) }));
jest.mock('@/providers/AppStateProvider/AppStateProvider', () => ({ useAppState: jest.fn() }));
jest.mock('./toastOffline', () => ({ toastOffline: jest.fn() }));

const { toastOffline } = jest.requireMock('./toastOffline');
const LOADING = 'Refreshing..';

async function show() {
  const onRefresh = jest.fn();
  const page = (refreshing: boolean) => (
    <PullToRefresh refreshing={refreshing} onRefresh={onRefresh} renderItem={() => <Text>page</Text>} />
  );
  await render(page(false));
  const [list] = screen.container.queryAll(({ type }) => type === 'RCTScrollView') as [typeof screen.container];
  const pull = async (y: number) => {
    const event = { nativeEvent: { contentOffset: { y } } };
    await fireEvent.scroll(list, event);
    await fireEvent(list, 'scrollEndDrag', event);
  };
  const pass = (time: number) => act(async () => void jest.advanceTimersByTime(time));
  return { onRefresh, pull, pass, reload: (refreshing: boolean) => screen.rerender(page(refreshing)) };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(useAppState).mockReturnValue({ isConnected: true } as ReturnType<typeof useAppState>);
});

test('a pull of 100 points reloads, a shorter one or one during a reload does not', async () => {
  const { onRefresh, pull, reload } = await show();
  await pull(-99);
  expect(onRefresh).not.toHaveBeenCalled();
  await pull(-100);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  await reload(true);
  await pull(-120);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('only a pulled reload shows, for a second at least and half a minute at most', async () => {
  const { pull, pass, reload } = await show();
  await reload(true);
  expect(screen.queryByText(LOADING)).toBeNull();
  await reload(false);

  await pull(-100);
  await reload(true);
  await pass(200);
  await reload(false);
  await pass(700);
  expect(screen.getByText(LOADING)).toBeTruthy();
  await pass(100);
  expect(screen.queryByText(LOADING)).toBeNull();

  await pull(-100);
  await reload(true);
  await pass(29_999);
  expect(screen.getByText(LOADING)).toBeTruthy();
  await pass(1);
  expect(screen.queryByText(LOADING)).toBeNull();
});

test('the end of an earlier reload leaves the next one shown', async () => {
  const { pull, pass, reload } = await show();
  await pull(-100);
  await reload(true);
  await pass(200);
  await reload(false);
  await pull(-100);
  await reload(true);
  await pass(5000);
  expect(screen.getByText(LOADING)).toBeTruthy();
});

test('a pull without a connection says so', async () => {
  jest.mocked(useAppState).mockReturnValue({ isConnected: false } as ReturnType<typeof useAppState>);
  const { pull, reload } = await show();
  await pull(-100);
  await reload(true);
  expect(toastOffline).toHaveBeenCalled();
  expect(screen.queryByText(LOADING)).toBeNull();
});
