/*
 * Makes the system refuse an address and repeats it whole in the error, then searches both the
 * logs and the toast for the query.
 */
import { Linking } from 'react-native';
import { openUrlOrShowError } from './openUrlOrShowError';

/**
 * The arrow around it reads `mockToast` only when called, since Jest lifts the mock above this
 * line.
 */
const mockToast = jest.fn();
jest.mock('./toasts', () => ({ toastError: (...texts: string[]) => mockToast(...texts) }));

test('an address that carries a session is neither logged nor shown whole', async () => {
  const url = 'https://web.example/u/trade?s=secret-token';
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error(`Could not open ${url}`));
  await openUrlOrShowError(url);
  const told = JSON.stringify([Console.getLocalLogs(), mockToast.mock.calls]);
  expect(told).not.toContain('secret-token');
  expect(told).toContain('https://web.example/u/trade');
});
