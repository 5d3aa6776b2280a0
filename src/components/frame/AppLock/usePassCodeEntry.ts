import { useState } from 'react';
import { errorsHandler } from '@/providers/errors/errorsHandler';

const PASSCODE_LENGTH = 4;

type Entry = {
  /** Asked as soon as the code is complete. */
  check?: (code: string) => Promise<boolean>;
  refusal?: string;
  onPassed: (code: string) => unknown;
};

/** Whether the code was right; what is done with a right one counts too. */
async function submit(code: string, { check, onPassed }: Entry) {
  if (check && !(await check(code))) return false;
  await onPassed(code);
  return true;
}

/** The code being typed. A refused one is cleared, and its error stays until the next one is begun. */
export function usePassCodeEntry(entry: Entry) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const type = (typed: string) => {
    setCode(typed);
    if (typed.length === 1) setError('');
    if (typed.length < PASSCODE_LENGTH) return;
    submit(typed, entry).then(
      isRight => {
        if (isRight) return;
        setCode('');
        setError(entry.refusal ?? '');
      },
      (failure: unknown) => {
        setCode('');
        errorsHandler(failure, true);
      },
    );
  };

  return { code, setCode: type, error };
}
