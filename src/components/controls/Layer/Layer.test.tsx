import { act, render } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { Text } from 'react-native';
import { Layer } from './Layer';

jest.mock('react-native/Libraries/Modal/Modal', () => ({ __esModule: true, default: MockModal }));

/** An iPhone says a little later that a dialog has got a place. */
let isFree = true;
function MockModal({ children, onOrientationChange }: { children: ReactNode; onOrientationChange: () => void }) {
  useEffect(() => {
    if (isFree) setTimeout(onOrientationChange, 50);
  });
  return children;
}

const onOpen = jest.fn();
function Content({ name }: { name: string }) {
  useEffect(() => onOpen(name), [name]);
  return <Text>{name}</Text>;
}
const dialog = (name: string) => (
  <Layer key={name} isClosing={false} aboveAll={false}>
    <Content name={name} />
  </Layer>
);

test.each([
  ['a second after another opens once', 999, true, ['first', 'second']],
  ['while another is in its way opens anew after that', 0, false, ['first', 'second', 'second']],
])('a dialog that opens %s', async (_, pause, hasPlace, opened) => {
  jest.useFakeTimers();
  onOpen.mockClear();
  const { rerender } = await render(dialog('first'));
  await act(() => jest.advanceTimersByTimeAsync(3000));
  await rerender(<></>);
  await act(() => jest.advanceTimersByTimeAsync(pause));
  isFree = hasPlace;
  await rerender(dialog('second'));
  isFree = true;
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(onOpen.mock.calls.flat()).toEqual(opened);
  jest.useRealTimers();
});
