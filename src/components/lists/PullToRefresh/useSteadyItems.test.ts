import { act, renderHook } from '@testing-library/react-native';
import { useSteadyItems } from './useSteadyItems';

const list = (ids: string) => [...ids].map(id => ({ id }));

test('the read item keeps its place until the player is back at the top, whatever comes and goes above it', async () => {
  let place = 0;
  const { result, rerender } = await renderHook(
    ({ all }: { all: { id: string }[] }) => useSteadyItems(all, true, () => place),
    { initialProps: { all: list('cdef') } },
  );
  const shown = () => result.current.items.map(({ id }) => id).join('');
  await rerender({ all: list('bcdef') });
  expect(shown()).toBe('bcdef');
  place = 2;
  await rerender({ all: list('12bcdefg') });
  expect(shown()).toBe('bcdefg');
  await rerender({ all: list('312cdefg') }); // one of those above is gone
  expect(shown()).toBe('2cdefg');
  await act(async () => result.current.showAll());
  expect(shown()).toBe('312cdefg');
  await rerender({ all: list('2cdefg') }); // more have gone than come
  expect(shown()).toBe('312cdefg');
  await rerender({ all: list('4cdefg') }); // with the read one
  expect(shown()).toBe('14cdefg');
  await act(async () => result.current.showAll());
  expect(shown()).toBe('4cdefg');
  await rerender({ all: list('xyz') });
  expect(shown()).toBe('xyz');
});
