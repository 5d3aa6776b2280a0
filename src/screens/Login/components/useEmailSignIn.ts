import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { LOGIN_WITH_OTP, SEND_OTP } from '@/api/documents/account';
import { mutate } from '@/api/requests';
import { useCountdown } from '@/hooks/useCountdown';
import { useTexts } from '@/i18n/useTexts';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastError, toastErrorUnknown, toastHide, toastSuccess } from '@/providers/errors/toasts';
import { useSession } from '@/providers/SessionProvider/SessionProvider';
import { now } from '@/utils/clock';
import { waitForModal } from '@/utils/delays';
import { isGraphqlError } from '@/utils/graphqlErrors';
import { useOnSessionEnd } from './useOnSessionEnd';
import { useWaiting } from './useWaiting';

const WRONG_CODE = ['OTP_LOGIN_FAILED', 'BAD_USER_INPUT', 'INVALID_LOGIN_CREDENTIALS'];

export function useEmailSignIn(toggleEmail: (isOpen: boolean) => void) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { setSessionToken } = useSession();
  const form = useForm({ mode: 'all', defaultValues: { email: '', emailVerificationCode: '' } });
  const email = useWatch({ control: form.control, name: 'email' });
  /** By the address that the code was sent to: the code, and the wait for another one, belong to it. */
  const [codeRequests, setCodeRequests] = useState(new Map<string, { id: string; nextAt: string }>());
  const codeRequest = codeRequests.get(email);
  const [, hours, minutes, seconds] = useCountdown(codeRequest?.nextAt);
  const { busyText, startWaiting, stopWaiting } = useWaiting();
  const [isMaintenance, setIsMaintenance] = useState(false);
  const [codeError, setCodeError] = useState<string>();

  const close = () => {
    toggleEmail(false);
    setCodeError(undefined);
  };

  useOnSessionEnd(() => {
    stopWaiting();
    close();
  });

  const refuse = (text: string) => {
    toastError(undefined, text, 'top');
    setCodeError(text);
  };

  const sendCode = () => {
    const address = form.getValues('email');
    const isAwaited = startWaiting(t('login.loading.sendingCode'));
    Console.log('send verification code');
    return mutate(client, SEND_OTP, { email: address }).then(
      ({ sendOTP }) => {
        if (isAwaited()) stopWaiting();
        const nextAt = new Date(now() + (sendOTP.resendInSeconds + 1) * 1000 - 1).toISOString(); // begins with all of them
        setCodeRequests(known => new Map(known).set(address, { id: sendOTP.id, nextAt }));
        setCodeError(undefined);
        form.resetField('emailVerificationCode'); // an earlier code
        toastSuccess(undefined, t('login.codeSent'), 'top');
        void waitForModal().then(() => form.setFocus('emailVerificationCode'));
      },
      (error: unknown) => {
        Console.error('[EMAIL] sending a code failed', error);
        if (!isAwaited()) return;
        stopWaiting();
        if (isGraphqlError(error, 'OTP_ALREADY_SENT')) refuse(t('login.errors.verificationCodeTooMuchAttempts'));
        else toastErrorUnknown('top');
      },
    );
  };

  const submit = form.handleSubmit(({ emailVerificationCode }) => {
    if (!codeRequest) return;
    setCodeError(undefined);
    toastHide(); // what was wrong with the last code
    const isAwaited = startWaiting(t('login.loading.loggingIn'));
    return mutate(client, LOGIN_WITH_OTP, {
      loginWithOtpInput: { id: codeRequest.id, token: emailVerificationCode },
    }).then(
      ({ loginWithOTP }) => setSessionToken(loginWithOTP.access_token),
      (error: unknown) => {
        Console.error('[EMAIL] sign-in failed', error);
        if (!isAwaited()) return;
        stopWaiting();
        if (isGraphqlError(error, 'FULL_MAINTENANCE')) setIsMaintenance(true);
        else if (WRONG_CODE.some(code => isGraphqlError(error, code)))
          refuse(t('login.errors.verificationCodeIsBadOrExpired'));
        else {
          errorsHandler(error);
          toastErrorUnknown('top');
        }
      },
    );
  });

  return {
    form,
    close,
    codeError,
    secondsLeft: codeRequest ? (hours * 60 + minutes) * 60 + seconds : 0,
    busyText,
    stopWaiting,
    isMaintenance,
    closeMaintenance: () => setIsMaintenance(false),
    hasCodeRequest: !!codeRequest,
    sendCode,
    submit,
  };
}
