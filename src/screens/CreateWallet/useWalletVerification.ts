/*
 * Checks that the player has noted the recovery phrase before the new wallet is saved. The phrase
 * of the temporary wallet becomes a few questions with random decoys, choose records the answers
 * by position, and verify compares them. Only a faultless round calls save, whose outcome decides
 * where the player goes next.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { loadLibrary } from '@/providers/WalletProvider/loadLibrary';
import { useKeys } from '@/providers/WalletProvider/WalletProvider';
import { useOtherWallet } from './useOtherWallet';
import { type Question, questionsOf } from './verification';

export function useWalletVerification() {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { tmpWalletData, save } = useKeys();
  const tellOfOther = useOtherWallet();
  const phrase = tmpWalletData?.wallet.phrase;
  const [questions, setQuestions] = useState<Question[]>();
  const [chosen, setChosen] = useState<Record<number, string | undefined>>({});
  const [wrong, setWrong] = useState<number[]>([]);
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    // Until there is a phrase and the library has loaded, questions stays undefined and verify
    // saves nothing.
    if (!phrase) return;
    loadLibrary().then(
      library => setQuestions(questionsOf(phrase, library.createRandomWords())),
      (error: unknown) => errorsHandler(error, true),
    );
  }, [phrase]);

  const choose = (position: number, word: string) => {
    // Choosing the same word again takes the choice back, and either way the row loses its mark as
    // wrong.
    setChosen({ ...chosen, [position]: chosen[position] === word ? undefined : word });
    setWrong(wrong.filter(row => row !== position));
  };

  const verify = () => {
    // A row without a choice counts as a mistake too, since undefined never equals the answer.
    const mistakes = questions?.filter(({ position, answer }) => chosen[position] !== answer) ?? [];
    setWrong(mistakes.map(({ position }) => position));
    if (!questions || mistakes.length) return;
    setIsBusy(true);
    save()
      .then(
        () => navigate(ROUTES.CREATE_WALLET_SUCCESS, { type: 'create' }),
        (error: unknown) => {
          // tellOfOther returns a text only if it has recognised the failure and shown it, so
          // other errors still go to errorsHandler.
          if (tellOfOther(error)) navigate(ROUTES.ADD_WALLET_INITIAL);
          else errorsHandler(error, true);
        },
      )
      .finally(() => setIsBusy(false));
  };

  const error = wrong.length ? t('createWalletVerification.errors.passphraseNotCorrect') : undefined;
  return { questions, chosen, wrong, error, isBusy, choose, verify };
}
