import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PauseGameTimer } from './PauseGameTimer';

const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

test('it counts from 3 to 0, ends once, and starts anew each time that it shows', async () => {
  jest.useFakeTimers();
  const end = jest.fn();
  const draw = (visibility: boolean) => <PauseGameTimer visibility={visibility} onTimerEnd={end} skip />;
  await render(draw(true));
  for (const count of ['3', '2', '1', '0']) {
    screen.getByText(count);
    expect(end).not.toHaveBeenCalled();
    await pass(1000);
  }
  await pass(5000);
  expect(end).toHaveBeenCalledTimes(1);
  await screen.rerender(draw(false));
  await screen.rerender(draw(true));
  screen.getByText('3');
  await fireEvent.press(screen.getByText('Tap to Skip'));
  expect(end).toHaveBeenCalledTimes(2);
});
