import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { useSaveHeight } from './useSaveHeight';

const open = () => renderHook(() => useSaveHeight('SavedHeights.userTicket'));

test('cards are as high as the tallest one that was measured, or that the device remembers', async () => {
  await AsyncStorage.setItem('SavedHeights.userTicket', '110');
  let find = (_: string) => {};
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValueOnce(new Promise(resolve => (find = resolve)));
  const { result } = await open();
  await act(async () => result.current.getHeight(120));
  await act(async () => find('110')); // a slow device
  expect(result.current.height).toBe(120);
  await act(async () => result.current.getHeight(100));
  expect(result.current.height).toBe(120);
  expect((await open()).result.current.height).toBe(100);
});
