import { act, render, screen } from '@testing-library/react-native';
import { SocialProofItem } from './SocialProofItem';

const line = (amount: string) => <SocialProofItem zlvAmountWei={`${amount}000000000000000`} onPress={() => {}} />;
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const shown = () => screen.getByText(/won in the Ruz Uvadovu ve Rozar PvP game right now$/).props.children;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a pass keeps its amount, and a new one comes its time after the server told it, however many follow', async () => {
  const { rerender } = await render(line('1500000'));
  expect(shown()).toMatch(/^1.5K VZLV/);
  await pass(5);
  await rerender(line('7259'));
  await pass(10);
  expect(shown()).toMatch(/^1.5K VZLV/);
  await rerender(line('999900'));
  await pass(2);
  expect(shown()).toMatch(/^1.5K VZLV/);
  await pass(1);
  expect(shown()).toMatch(/^999 VZLV/);
  await rerender(line('7259'));
  await pass(13);
  expect(shown()).toMatch(/^7.25 VZLV/);
});
