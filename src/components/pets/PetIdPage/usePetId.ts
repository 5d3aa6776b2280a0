/*
 * Keeps the code and its error in state, and checks each typed text before taking it.
 */
import { useState } from 'react';
import { useTexts } from '@/i18n/useTexts';
import { isPetId } from './petId';

export type PetIdTexts = 'socializeToEarn.verifyUser' | 'admin.verify';

/** What the field for a pet's code holds. */
export function usePetId(texts: PetIdTexts, start = '') {
  const { t } = useTexts();
  const [petId, setPetId] = useState(start);
  const [error, setError] = useState('');
  return {
    petId,
    setPetId,
    error,
    setError,
    type(text: string) {
      // A refused text leaves petId as it was; setPetId skips this check.
      if (!isPetId(text)) return setError(t(`${texts}.regexError`));
      setPetId(text.toUpperCase());
      setError('');
    },
  };
}
