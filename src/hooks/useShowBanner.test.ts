import { renderHook } from '@testing-library/react-native';
import { addToastHost } from '@/providers/errors/toasts';
import { useShowBanner } from './useShowBanner';

jest.mock('@/providers/UserProvider/UserProvider', () => ({ useUser: () => ({}) }));
jest.mock('./useShowOnce', () => ({ useShowOnce: () => ({ isDue: true, markAsShown: () => {} }) }));

test('a banner that was asked for twice goes with its screen all the same', async () => {
  const draw = jest.fn();
  const leave = addToastHost({ draw: toast => draw(toast), isFocused: () => true });
  const { result } = await renderHook(() => useShowBanner({ name: 'MysteryBoxBanner' }));
  result.current.showBanner();
  result.current.showBanner();
  expect(draw).toHaveBeenLastCalledWith(expect.objectContaining({ type: 'mysteryBoxBanner' }));
  result.current.hideBanner();
  expect(draw).toHaveBeenLastCalledWith(undefined);
  leave();
});
