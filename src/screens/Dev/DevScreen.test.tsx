/*
 * Renders the developer screen with its providers mocked, and checks the confirmation before the
 * wallet is cleared and the way out for players who are not administrators.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DevScreen } from './DevScreen';

/**
 * Shared by the tests and changed by the last one, so a test that needs an administrator has to
 * run before it. The mock prefix lets the hoisted jest.mock factories refer to these variables.
 */
const mockUser = { user: { id: 'player', role: 'ADMIN' }, isAdmin: true, reloadUser: async () => {} };
const mockClearWallet = jest.fn();
const mockNavigation = { navigateToPlay: jest.fn() };
jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => mockUser }));
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({ useKeys: () => ({ clearWallet: mockClearWallet }) }));
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => mockNavigation }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@apollo/client/react', () => ({ useApolloClient: () => ({}) }));

test('the only copy of the keys is deleted after a second, clear yes', async () => {
  await render(<DevScreen />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Clear wallet' })));
  expect(mockClearWallet).not.toHaveBeenCalled();
  // The page and the dialog both have a button of this name; the last one in the tree belongs to
  // the dialog.
  await act(async () => fireEvent.press(screen.getAllByRole('button', { name: 'Clear wallet' }).at(-1)!));
  expect(mockClearWallet).toHaveBeenCalledTimes(1);
});

test('nobody but an administrator sees the tools', async () => {
  mockUser.isAdmin = false;
  await render(<DevScreen />);
  expect(screen.toJSON()).toBeNull();
  expect(mockNavigation.navigateToPlay).toHaveBeenCalled();
});
