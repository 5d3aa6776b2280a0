import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { CREATE_NFT_IMAGE_FROM_GENERATED_IMAGE } from '@/api/documents/pets';
import { mutate } from '@/api/requests';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { toastErrorUnknown } from '@/providers/errors/toasts';
import { useMint } from '@/providers/MintProvider/MintProvider';

export function useMintPetSelectGeneratedNFT() {
  const { navigate, replace, pop, isFocused } = useNavigation();
  const { AIImages, AIImage, setAIImage, changeRankCheckOut, setIsRetry } = useMint();
  const client = useApolloClient();
  const loader = useVisibleHook();
  const leaving = useVisibleHook();

  // A picture that was taken or given back leaves no choice behind.
  const [selected, setSelected] = useState<string>();
  const [former, setFormer] = useState(AIImage);
  if (former !== AIImage) {
    setFormer(AIImage);
    setSelected(undefined);
  }

  /** The picture that the player waits for. */
  const wanted = useRef<string>(undefined);

  return {
    images: AIImages ?? [],
    selected,
    select: setSelected,
    loader,
    leaving,
    goOn() {
      const image = AIImages?.find(({ id }) => id === selected);
      if (!image) return;
      wanted.current = image.id;
      loader.open();
      const variables = { createNftImageFromGeneratedImageId: image.id };
      return mutate(client, CREATE_NFT_IMAGE_FROM_GENERATED_IMAGE, variables).then(
        answer => {
          if (wanted.current !== image.id) return;
          loader.close();
          if (!isFocused()) return;
          setAIImage(answer.createNftImageFromGeneratedImage);
          navigate(ROUTES.MINT_PET_NAME);
        },
        (failure: unknown) => {
          Console.error('[CreateNftImageFromGeneratedImage]', failure);
          if (wanted.current !== image.id) return;
          loader.close();
          toastErrorUnknown();
        },
      );
    },
    /** The player doesn't wait any longer, and may choose another picture. */
    cancel() {
      wanted.current = undefined;
      loader.close();
    },
    drawAgain() {
      setIsRetry(true);
      leaving.close();
      // After another rank was chosen at the checkout, the form isn't below.
      if (changeRankCheckOut) replace(ROUTES.MINT_GENERATION_INFO);
      else pop();
    },
  };
}
