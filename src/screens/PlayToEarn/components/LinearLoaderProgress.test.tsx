import { render, screen } from '@testing-library/react-native';
import { LinearLoaderProgress } from './LinearLoaderProgress';

test('the bar names its stage, and tells once when it is full', async () => {
  const stop = jest.fn();
  const draw = (progress: number) => <LinearLoaderProgress progress={progress} onLoadingLineStop={stop} />;
  await render(draw(0));
  for (const [progress, text] of [
    [0.2, 'Downloading Assets 20%'],
    [0.21, 'Preparing Textures 21%'],
    [0.6, 'Loading Graphics 60%'],
    [0.8, 'Spawning Game Objects 80%'],
    [0.99, "Loading (Don't Close the App) 99%"],
  ] as const) {
    await screen.rerender(draw(progress));
    screen.getByText(text);
  }
  expect(stop).not.toHaveBeenCalled();
  await screen.rerender(draw(1));
  await screen.rerender(draw(1));
  expect(stop).toHaveBeenCalledTimes(1);
});
