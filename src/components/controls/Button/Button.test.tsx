import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { impactAsync } from 'expo-haptics';
import { Button, type ButtonProps } from './Button';

jest.mock('expo-haptics', () => ({ ...jest.requireActual('expo-haptics'), impactAsync: jest.fn(async () => {}) }));

const clock = jest.spyOn(performance, 'now');

/** Presses the button at these moments and tells which presses reached its handler. */
async function press(times: number[], props: ButtonProps) {
  const pressed: number[] = [];
  await render(
    <Button title="Feed" onPress={() => pressed.push(clock.mock.results.at(-1)!.value as number)} {...props} />,
  );
  for (const time of times) {
    clock.mockReturnValue(time);
    await fireEvent.press(screen.getByRole('button'));
  }
  return pressed;
}

test.each<[string, number[], ButtonProps, number[]]>([
  ['every press', [0, 300], {}, [0, 300]],
  ['no second press within the pause', [0, 300, 1400], { debouncedPress: true }, [0, 1400]],
  ['only the first of a run of presses', [0, 800, 1600], { debouncedPress: true }, [0]],
  ['no press while disabled', [0], { disabled: true }, []],
  ['no press while loading', [0], { loading: true }, []],
  ['presses while loading, if told so', [0], { loading: true, disableIfLoading: false }, [0]],
])('takes %s', async (_, times, props, taken) => {
  expect(await press(times, props)).toEqual(taken);
});

test('whoever has pressed something else in between means the second press, however soon', async () => {
  const onPress = jest.fn();
  await render(
    <>
      <Button title="Feed" debouncedPress onPress={onPress} />
      <Button title="Back" />
    </>,
  );
  clock.mockReturnValue(0);
  for (const name of ['Feed', 'Back', 'Feed']) await fireEvent.press(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('a phone that gives no haptic feedback takes the press all the same', async () => {
  jest.mocked(impactAsync).mockRejectedValueOnce(new Error('no motor'));
  const onPress = jest.fn();
  await render(<Button title="Feed" onPress={onPress} />);
  await fireEvent.press(screen.getByText('Feed'));
  await waitFor(() => expect(onPress).toHaveBeenCalledTimes(1));
});

test('a busy button says so in the place of its title', async () => {
  await render(<Button title="Feed" loading />);
  expect(screen.getByRole('button', { name: 'Loading..', busy: true, disabled: true })).toBeOnTheScreen();
});
