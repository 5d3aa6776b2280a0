import { useEffect, useEffectEvent, useState } from 'react';
import { GET_IMAGINATION_FORM_DATA } from '@/api/documents/pets';
import type { Text2ImageAttribute } from '@/api/types';
import { useAIInfo } from '@/hooks/useAIInfo';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { prefetchImage } from '@/platform/pictures';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useRecord } from '@/providers/loaders/useRecord';
import { useMint } from '@/providers/MintProvider/MintProvider';
import type { MintWay } from '@/providers/MintProvider/mintState';
import { isImaginationOff } from './components/SelectableWay';

function tellFailure(failure: unknown) {
  Console.error('[GET_IMAGINATION_FORM_DATA]', failure);
  toastErrorUnknown();
}

/** Every picture of the form, so that it opens complete; one that can't be loaded is left out. */
const loadPictures = (attributes: Text2ImageAttribute[]) =>
  Promise.allSettled(attributes.flatMap(({ options }) => options.flatMap(({ icon }) => icon || [])).map(prefetchImage));

function useImaginationFormData() {
  const { data, isLoading, reload } = useRecord(
    GET_IMAGINATION_FORM_DATA,
    {},
    { fetchPolicy: 'cache-first', onError: tellFailure },
  );
  const attributes = data?.text2ImageData;
  const [formData, setFormData] = useState<Text2ImageAttribute[]>();
  useEffect(() => {
    if (attributes) void loadPictures(attributes).then(() => setFormData(attributes));
  }, [attributes]);
  return { formData, isFormLoading: isLoading || attributes !== formData, reload };
}

export function useMintPetSelectGeneration() {
  const { navigate } = useNavigation();
  const { resetPet, setCurrentFlow, setAIFormData } = useMint();
  const aiInfo = useAIInfo();
  const { formData, isFormLoading, reload } = useImaginationFormData();
  const [held, setHeld] = useState<MintWay>();
  const [isPending, setIsPending] = useState(false);
  const way = held === 'IMAGINATION' && isImaginationOff(aiInfo) ? undefined : held;

  const openForm = useEffectEvent(() => {
    setIsPending(false);
    if (!formData) return;
    setAIFormData(formData);
    navigate(ROUTES.MINT_GENERATION_INFO);
  });
  useEffect(() => {
    if (isPending && !isFormLoading) openForm();
  }, [isPending, isFormLoading]);

  const goOn = () => {
    if (!way) return;
    resetPet();
    setCurrentFlow(way);
    if (way === 'PHOTO') return navigate(ROUTES.MINT_PET_PICK_PHOTO);
    if (!formData && !isFormLoading) void reload();
    setIsPending(true);
  };

  return {
    aiInfo,
    way,
    hold(chosen: MintWay) {
      setHeld(chosen);
      setIsPending(false);
    },
    isOpening: isPending,
    goOn,
  };
}
