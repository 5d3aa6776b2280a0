import { useState } from 'react';
import { isTooShort } from '@/components/pets/PetName/petNames';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { ROUTES } from '@/navigation/routes';
import { useMint } from '@/providers/MintProvider/MintProvider';

export function useMintPetName() {
  const { navigate, goBack } = useNavigation();
  const { name, setName, AIImage, setAIImage, savedPhoto, detectionResult } = useMint();
  const [error, setError] = useState<string>();
  const preview = useVisibleHook();
  const deleting = useVisibleHook();
  /** Stays while the screen closes after the picture was given back. */
  const [drawnPicture] = useState(AIImage?.url);

  return {
    name,
    setName,
    error,
    setError,
    canContinue: !error && !isTooShort(name),
    drawnPicture,
    savedPhoto,
    detectionResult,
    preview,
    edit: () => navigate(ROUTES.MINT_PET_EDIT_PHOTO),
    deleting,
    giveBackPicture() {
      deleting.close();
      setAIImage(null);
      goBack();
    },
    goOn: () => navigate(ROUTES.MINT_PET_CHECKOUT),
  };
}
