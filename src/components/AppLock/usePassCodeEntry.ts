import { useState } from 'react';
import { errorsHandler } from '@/providers/errorsHandler';

export const PASSCODE_LENGTH = 4;

type Entry = {
  /** Asked as soon as the code is complete. */
  check?: (code: string) => Promise<boolean>;
  refusal?: string;
  onPassed: (code: string) => unknown;
};

/** The code being typed. A refused one is cleared, and its error stays until the next one is begun. */
export function usePassCodeEntry({ check, refusal = '', onPassed }: Entry) {
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  const type = async (typed: string) => {
    setCode(typed);
    if (typed.length === 1) setError('');
    if (typed.length < PASSCODE_LENGTH) return;
    try {
      if (!check || (await check(typed))) return await onPassed(typed);
      setError(refusal);
    } catch (failure) {
      errorsHandler(failure, true);
    }
    setCode('');
  };

  return { code, setCode: type, error };
}
