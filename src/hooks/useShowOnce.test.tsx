import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppLoadingContext } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { ModalProvider, useModal } from '@/providers/ModalProvider/ModalProvider';
import { useShowOnce } from './useShowOnce';

let isSplashAnimationComplete = true;
const wrapper = ({ children }: { children: ReactNode }) => (
  <AppLoadingContext
    value={{ isAppReady: true, isSplashReady: true, isSplashScreenHidden: true, isSplashAnimationComplete }}
  >
    <ModalProvider>{children}</ModalProvider>
  </AppLoadingContext>
);
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

beforeEach(async () => {
  jest.useFakeTimers();
  isSplashAnimationComplete = true;
  await AsyncStorage.clear();
});

/** Several prompts of one player, and the dialogs of the app. */
async function show(...keys: (string | undefined)[]) {
  const { result, rerender } = await renderHook(
    () => ({ prompts: keys.map(key => useShowOnce(key)), modal: useModal() }),
    { wrapper },
  );
  await settle();
  return {
    rerender,
    due: () => result.current.prompts.map(({ isDue }) => isDue),
    mark: (index: number) => act(async () => result.current.prompts[index]?.markAsShown()),
    setDialog: async (isOpen: boolean) => {
      const { setModalOpened, setModalClosed } = result.current.modal;
      await act(async () => (isOpen ? setModalOpened() : setModalClosed()));
      await settle();
    },
  };
}

test('a prompt is due after the splash, while no dialog shows, until it was shown', async () => {
  isSplashAnimationComplete = false;
  const app = await show('first', undefined);
  expect(app.due()).toEqual([false, false]);
  isSplashAnimationComplete = true;
  await app.rerender({});
  await settle();
  expect(app.due()).toEqual([true, false]); // nobody's prompt is never due
  await app.setDialog(true);
  expect(app.due()).toEqual([false, false]);
  await app.setDialog(false);
  expect(app.due()).toEqual([true, false]);
  await app.mark(0);
  expect(app.due()).toEqual([false, false]);
  expect((await show('first')).due()).toEqual([false]);
});

test('of two prompts that come due together, one waits for the dialog of the other', async () => {
  const seen: boolean[][] = [];
  const { result } = await renderHook(
    () => {
      const prompts = [useShowOnce('left'), useShowOnce('right')];
      const { isVisible, setModalOpened } = useModal();
      if (prompts.some(({ isDue }) => isDue) && !isVisible) setTimeout(setModalOpened);
      seen.push(prompts.map(({ isDue }) => isDue));
      return prompts;
    },
    { wrapper },
  );
  await settle();
  await settle();
  expect(seen).toContainEqual([true, false]);
  expect(seen.some(([, right]) => right)).toBe(false);
  expect(result.current.map(({ isDue }) => isDue)).toEqual([false, false]);
});

test('a prompt waits for its condition, and gives way when that ends', async () => {
  const { result, rerender } = await renderHook(({ when }: { when: boolean }) => useShowOnce('hungry', { when }), {
    initialProps: { when: false },
    wrapper,
  });
  for (const when of [false, true, false]) {
    await rerender({ when });
    await settle();
    expect(result.current.isDue).toBe(when);
  }
});

test('a new mark makes a prompt due once more', async () => {
  await AsyncStorage.setItem('update', '1.0.0');
  const { result, rerender } = await renderHook(({ mark }: { mark: string }) => useShowOnce('update', { mark }), {
    initialProps: { mark: '1.0.0' },
    wrapper,
  });
  await settle();
  expect(result.current.isDue).toBe(false);
  await rerender({ mark: '1.1.0' });
  await settle();
  expect(result.current.isDue).toBe(true);
});

test('late answers change nothing: neither that of a former player nor one overtaken by a mark', async () => {
  const answers: Record<string, (mark: string | null) => void> = {};
  jest.mocked(AsyncStorage.getItem).mockImplementation(key => new Promise(resolve => (answers[key] = resolve)));
  const { result, rerender } = await renderHook(({ key }: { key: string }) => useShowOnce(key), {
    initialProps: { key: 'former' },
    wrapper,
  });
  await rerender({ key: 'new' });
  await act(async () => answers.former?.(null));
  await settle();
  expect(result.current.isDue).toBe(false);
  await act(async () => result.current.markAsShown());
  await act(async () => answers.new?.(null));
  await settle();
  expect(result.current.isDue).toBe(false);
});
