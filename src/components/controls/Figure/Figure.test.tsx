import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Figure } from './Figure';

const held = { isFocused: true, return: () => {} };
const navigation = {
  isFocused: () => held.isFocused,
  addListener(_: string, listener: () => void) {
    held.return = listener;
    return () => {};
  },
} as never;

const figure = (value: string) => (
  <NavigationContext value={navigation}>
    <Text testID="figure">
      <Figure>{value}</Figure>
    </Text>
  </NavigationContext>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const shown = () => screen.getByTestId('figure', { includeHiddenElements: true });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['35', '80', /^(3[6-9]|[4-7]\d)$/],
  ['1.2K', '2.55K', /^(1\.[3-9]|2\.\d)K$/],
  ['12', '0.25', /^\d{1,2}$/],
  ['999', '1.2K', /^1.2K$/],
  ['-', '25', /^25$/],
])('from %s to %s it shows what lies between only if both count the same', async (from, to, between) => {
  const { rerender } = await render(figure(from));
  expect(shown()).toHaveTextContent(from);
  await rerender(figure(to));
  await pass(350);
  expect(shown()).toHaveTextContent(between);
  await pass(400);
  expect(shown()).toHaveTextContent(to);
});

test('what changes behind another screen runs when the player is back', async () => {
  const { rerender } = await render(figure('35'));
  held.isFocused = false;
  await rerender(figure('80'));
  await pass(1000);
  expect(shown()).toHaveTextContent('35');
  held.isFocused = true;
  await act(async () => held.return());
  await pass(1000);
  expect(shown()).toHaveTextContent('80');
});
