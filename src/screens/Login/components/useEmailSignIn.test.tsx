import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { serve } from '@/api/testing';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { SessionProvider } from '@/providers/SessionProvider/SessionProvider';
import { useEmailSignIn } from './useEmailSignIn';

jest.mock('@/platform/secureStore');
jest.mock('@/providers/errors/toasts');

test('who has given up on one code and signs in with the next hears of no failure', async () => {
  const answers: ((data: object) => void)[] = [];
  const client = serve(() => new Promise<object>(resolve => answers.push(resolve)));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ApolloProvider client={client}>
      <SessionProvider>{children}</SessionProvider>
    </ApolloProvider>
  );
  const { result } = await renderHook(() => useEmailSignIn(() => {}), { wrapper });
  const press = (control: 'sendCode' | 'stopWaiting' | 'submit') => act(async () => void result.current[control]());
  await act(async () => result.current.form.setValue('email', 'ann@example.com'));
  await press('sendCode');
  await press('stopWaiting');
  await press('sendCode');
  await act(async () => answers[1]!({ sendOTP: { id: 'second', resendInSeconds: 60 } }));
  await press('submit');
  await act(async () => answers[2]!({ loginWithOTP: { access_token: 'token' } }));
  expect(result.current.busyText).toBe('Logging in..');
  expect(toastErrorUnknown).not.toHaveBeenCalled();
});
