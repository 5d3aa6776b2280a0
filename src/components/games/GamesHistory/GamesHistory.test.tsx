import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { GamesHistory } from './GamesHistory';

const mockMoves = { isFocused: jest.fn(() => true) };
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => mockMoves }));
jest.mock('@/providers/errors/toasts');
jest.mock('@/components/dialogs/ModalLoader/ModalLoader', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    ModalLoader: ({ isVisible, setIsVisible }: { isVisible: boolean; setIsVisible: () => void }) =>
      isVisible && <Text onPress={setIsVisible}>Cancel</Text>,
  };
});

let find: (way: () => void) => void;
let fail: (failure: Error) => void;
const go = jest.fn();

async function openGame() {
  const idle = async () => {};
  await render(
    <GamesHistory
      source={{ items: [{ id: 'Miso' }], isFailed: false, isRefreshing: false, reload: idle, refresh: idle }}
      describe={({ id }) => ({ player: { name: id }, amountWei: '1', date: '2026-12-24T10:30:00Z' })}
      open={() => new Promise((resolve, reject) => ([find, fail] = [resolve, reject]))}
    />,
  );
  await act(async () => fireEvent.press(screen.getByText('Miso')));
}
const isBusy = () => screen.queryByText('Cancel') !== null;

beforeEach(() => {
  jest.clearAllMocks();
  mockMoves.isFocused.mockReturnValue(true);
});

test('a game opens when it has been found', async () => {
  await openGame();
  expect(isBusy()).toBe(true);
  await act(async () => find(go));
  expect([isBusy(), go.mock.calls.length]).toEqual([false, 1]);
});

test('a game that is not found says so', async () => {
  await openGame();
  await act(async () => fail(new Error('down')));
  expect([isBusy(), go.mock.calls.length]).toEqual([false, 0]);
  expect(toastErrorUnknown).toHaveBeenCalledTimes(1);
});

test.each([
  ['has cancelled', () => act(async () => fireEvent.press(screen.getByText('Cancel')))],
  ['has left', async () => mockMoves.isFocused.mockReturnValue(false)],
])('a game that comes late leads nobody away who %s', async (_, leave) => {
  await openGame();
  await leave();
  await act(async () => find(go));
  expect([isBusy(), go.mock.calls.length]).toEqual([false, 0]);
});
