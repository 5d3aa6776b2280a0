import { act, renderHook } from '@testing-library/react-native';
import type { Pet } from '@/api/types';
import type { CareOperation } from './care';
import { useCareSheet } from './useCareSheet';

jest.mock('./CareSheet', () => ({}));

test('the sheet of an upgrade is there before it opens, and doesn’t come back once the pet has had it', async () => {
  const { result, rerender } = await renderHook(
    (needed: CareOperation[]) => useCareSheet({} as Pet, needed, { fetch: true }),
    { initialProps: ['levelUp'] },
  );
  const isVisible = () => result.current.careSheet && result.current.careSheet.props.isVisible;
  expect(isVisible()).toBe(false);
  await act(async () => result.current.openCare('levelUp'));
  expect(isVisible()).toBe(true);
  await rerender([]);
  expect(result.current.careSheet).toBe(false);
  await rerender(['levelUp']);
  expect(isVisible()).toBe(false);
});
