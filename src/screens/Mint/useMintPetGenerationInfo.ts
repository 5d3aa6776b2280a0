import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnFocus } from '@/hooks/useOnFocus';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { ErrorReporting } from '@/platform/errorReporting';
import { toastErrorUnknown, toastRequestFailed } from '@/providers/errors/toasts';
import { useMint } from '@/providers/MintProvider/MintProvider';
import type { GeneratedImage } from '@/providers/MintProvider/mintState';
import { waitForNavigation } from '@/utils/delays';
import { isGraphqlError, isServerError, isSessionOver } from '@/utils/graphqlErrors';
import { DownloadError, drawPets } from './drawPets';
import {
  isComplete,
  randomValues,
  shownAttributes,
  startValues,
  type Text2ImageFormValues,
  toInput,
} from './imaginationForm';

/** Why nothing was drawn, where a dialog can explain it. */
export type Refusal = 'maintenance' | 'noMints' | 'overload';

function refusalOf(failure: unknown): Refusal | undefined {
  const has = (code: string) => isGraphqlError(failure, code);
  if (isServerError(failure) || has('TEXT2IMAGE_MAINTENANCE') || has('INTERNAL_SERVER_ERROR')) return 'maintenance';
  if (has('TEXT2IMAGE_USER_RATE_LIMIT')) return 'noMints';
  return has('TEXT2IMAGE_SERVICE_BUSY') ? 'overload' : undefined;
}

export function useMintPetGenerationInfo() {
  const client = useApolloClient();
  const { navigate, isFocused } = useNavigation();
  const { AIFormData = [], isRetry, setAIImage, setAIImages, setChangeRankCheckOut, setIsRetry } = useMint();
  const { control, setValue, reset } = useForm({ defaultValues: startValues(AIFormData) });
  const values = useWatch({ control }) as Text2ImageFormValues;
  const [isGenerating, setIsGenerating] = useState(false);
  const loader = useVisibleHook();
  const [refusal, setRefusal] = useState<Refusal>();

  useOnFocus(() => {
    setAIImage(null);
    setAIImages(null);
  });

  const show = async (images: GeneratedImage[]) => {
    setIsRetry(false);
    loader.close();
    if (!isFocused()) return;
    setAIImages(images);
    await waitForNavigation();
    if (isFocused()) navigate(ROUTES.MINT_SELECT_GENERATED_NFT);
  };

  const tell = (failure: unknown) => {
    if (isSessionOver(failure)) return;
    Console.error('[Text2Image]', failure);
    ErrorReporting.report(failure);
    loader.close();
    if (!isFocused()) return;
    const reason = refusalOf(failure);
    if (reason) setRefusal(reason);
    else if (isGraphqlError(failure) || failure instanceof DownloadError) toastErrorUnknown();
    else toastRequestFailed();
  };

  const generate = () => {
    setRefusal(undefined);
    setIsGenerating(true);
    loader.open();
    setChangeRankCheckOut(false);
    return drawPets(client, toInput(AIFormData, values), isRetry)
      .then(show, tell)
      .then(() => setIsGenerating(false));
  };

  return {
    attributes: shownAttributes(AIFormData, values),
    values,
    setFieldValue: (id: string, value: string | string[]) => setValue(id, value),
    randomize: () => reset(randomValues(AIFormData)),
    clear: () => reset(startValues(AIFormData)),
    canGenerate: !isGenerating && isComplete(AIFormData, values),
    isGenerating,
    generate,
    loader,
    refusal,
    closeRefusal: () => setRefusal(undefined),
    chooseAnotherWay() {
      setRefusal(undefined);
      navigate(ROUTES.MINT_PET_SELECT_GENERATION);
    },
  };
}
