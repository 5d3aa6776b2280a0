import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { useAppLoading } from '@/providers/AppLoadingProvider/AppLoadingProvider';
import { useModal } from '@/providers/ModalProvider/ModalProvider';
import { useShowOnce } from './useShowOnce';

jest.mock('@/providers/AppLoadingProvider/AppLoadingProvider', () => ({ useAppLoading: jest.fn() }));
jest.mock('@/providers/ModalProvider/ModalProvider', () => ({ useModal: jest.fn() }));

const state = (isSplashAnimationComplete: boolean, isVisible: boolean) => {
  jest.mocked(useAppLoading).mockReturnValue({ isSplashAnimationComplete } as ReturnType<typeof useAppLoading>);
  jest.mocked(useModal).mockReturnValue({ isVisible } as ReturnType<typeof useModal>);
};

beforeEach(async () => {
  state(true, false);
  await AsyncStorage.clear();
});

test('a prompt is due after the splash, while no dialog shows, until it was shown', async () => {
  state(false, false);
  const { result, rerender } = await renderHook(() => useShowOnce('prompt-1'));
  expect(result.current.isDue).toBe(false);
  state(true, true);
  await rerender({});
  expect(result.current.isDue).toBe(false);
  state(true, false);
  await rerender({});
  expect(result.current.isDue).toBe(true);

  await act(async () => result.current.markAsShown());
  expect(result.current.isDue).toBe(false);
  const next = await renderHook(() => useShowOnce('prompt-1'));
  expect(next.result.current.isDue).toBe(false);
  const other = await renderHook(() => useShowOnce('prompt-2'));
  expect(other.result.current.isDue).toBe(true);
  const nobodys = await renderHook(() => useShowOnce(undefined));
  expect(nobodys.result.current.isDue).toBe(false);
});

test('a new mark makes a prompt due once more', async () => {
  await AsyncStorage.setItem('update', '1.0.0');
  const { result, rerender } = await renderHook(({ mark }: { mark: string }) => useShowOnce('update', { mark }), {
    initialProps: { mark: '1.0.0' },
  });
  expect(result.current.isDue).toBe(false);
  await rerender({ mark: '1.1.0' });
  expect(result.current.isDue).toBe(true);
});

test('late answers change nothing: neither that of a former player nor one overtaken by a mark', async () => {
  const answers: Record<string, (mark: string | null) => void> = {};
  jest.mocked(AsyncStorage.getItem).mockImplementation(key => new Promise(resolve => (answers[key] = resolve)));
  const { result, rerender } = await renderHook(({ key }: { key: string }) => useShowOnce(key), {
    initialProps: { key: 'former' },
  });
  await rerender({ key: 'new' });
  await act(async () => answers.former?.(null));
  expect(result.current.isDue).toBe(false);
  await act(async () => result.current.markAsShown());
  await act(async () => answers.new?.(null));
  expect(result.current.isDue).toBe(false);
});
