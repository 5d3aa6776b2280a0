import { ApolloProvider } from '@apollo/client/react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { GET_ZLV_AVAILABLE_BALANCE } from '@/api/documents/wallet';
import { serve } from '@/api/testing';
import { useRecord } from '@/providers/loaders/useRecord';
import { GamesNavigation } from './GamesNavigation';

jest.mock('@/platform/secureStore');
const mockMoves = { canGoBack: () => true, goBack: jest.fn(), push: jest.fn(), navigateToGamingWallet: jest.fn() };
jest.mock('@/hooks/useNavigation', () => ({ useNavigation: () => mockMoves }));
jest.mock('@/providers/WalletProvider/WalletProvider', () => ({
  useBalances: () => ({ walletBalance: null }),
  usePurchases: () => ({}),
}));
jest.mock('@/components/controls/Figure/Figure', () => {
  const { Text } = jest.requireActual('react-native');
  return { Figure: Text };
});

let available = 100;
const client = serve(() => ({ zlvBalance: { available: `${available}${'0'.repeat(18)}` } }));

/** The game itself, which reloads the balance while its wheel turns. */
let reload: () => Promise<unknown>;
function Game({ isTurning }: { isTurning: boolean }) {
  ({ reload } = useRecord(GET_ZLV_AVAILABLE_BALANCE, {}, { isActive: false }));
  return <GamesNavigation type="QuantumSpin" disabled={isTurning} />;
}
const draw = (isTurning: boolean) => (
  <ApolloProvider client={client}>
    <Game isTurning={isTurning} />
  </ApolloProvider>
);

test('while a wheel turns, nothing leads away from it and the balance keeps the prize to itself', async () => {
  const { rerender } = await render(draw(false));
  expect(screen.getByText('100')).toBeTruthy();
  await rerender(draw(true));
  available = 150;
  await act(async () => void reload());
  expect(screen.getByText('100')).toBeTruthy();
  for (const button of screen.getAllByRole('button')) await act(async () => fireEvent.press(button));
  for (const move of [mockMoves.goBack, mockMoves.push, mockMoves.navigateToGamingWallet])
    expect(move).not.toHaveBeenCalled();

  await rerender(draw(false));
  expect(screen.getByText('150')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /How it Works/ })));
  expect(mockMoves.push).toHaveBeenCalledWith('HowQuantumSpinWork');
});
