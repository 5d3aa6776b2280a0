import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IncompletePictureError } from '@/utils/incompletePicture';
import { CapturableImage, untilPicturesAreLoaded } from './capturableImage';

test('a picture is made when all photos are there, or not at all', async () => {
  jest.useFakeTimers();
  const ends: unknown[] = [];
  const wait = () =>
    void untilPicturesAreLoaded().then(
      () => ends.push('complete'),
      failure => ends.push(failure),
    );
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await render(
    <>
      <CapturableImage source="pet" alt="pet" />
      <CapturableImage source="photo" alt="photo" />
    </>,
  );
  const load = (name: string) =>
    fireEvent(screen.getByLabelText(name), 'load', { nativeEvent: { source: { width: 1, height: 1 } } });
  wait();
  await load('pet');
  await pass(20_000);
  expect(ends).toEqual([expect.any(IncompletePictureError)]);
  wait();
  await load('photo');
  await pass(0);
  expect(ends.at(-1)).toBe('complete');
  jest.useRealTimers();
});
