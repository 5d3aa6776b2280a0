import { act, renderHook } from '@testing-library/react-native';
import { isValidElement } from 'react';
import { type Field, useWalletAddressInput } from './fields';

jest.mock('@/platform/pbkdf2', () => ({ deriveBits: jest.fn() }));

const type = ({ render }: Field, text: string) => {
  const input = render();
  if (isValidElement<{ onChangeText: (text: string) => void }>(input)) input.props.onChangeText(text);
};

test.each([
  ['0x1111111111111111111111111111111111111111', true],
  [' 0x11111111 1111111111111111 1111111111111111 ', true],
  ['0x1111111111111111111111111111111111111111\n', false],
  ['0x111111111111111111111111111111111111111', false],
])('%p is an address: %p', async (text, isAddress) => {
  const { result } = await renderHook(useWalletAddressInput);
  await act(async () => type(result.current, text));
  expect(result.current.value).toBe(text.replaceAll(' ', ''));
  expect(await act(() => result.current.check!())).toBe(isAddress);
  expect(result.current.error).toBe(isAddress ? undefined : 'Is not wallet address');
});
