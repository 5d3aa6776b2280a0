import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Pet } from '@/api/types';
import { Animation } from '@/components/controls/Animation/Animation';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { isDeadPet } from '@/utils/pets';

const healthOf = (pets: Pet[] | null) =>
  JSON.stringify(pets?.map(({ id, healthPercentage }) => [id, healthPercentage]));

/** Warns of dead pets that play: of some once, until one of them changes, and of all at each visit. */
export function PetsStatus() {
  const { t } = useTexts();
  const isFocused = useIsFocused();
  const { navigate } = useNavigation();
  const { playablePets, oldPlayablePets, setOldPlayablePets, ...play } = usePlay();
  const { isAllDead, setIsAllDead, isSomeDead, setIsSomeDead } = play;

  const check = useEffectEvent(() => {
    if (!playablePets?.length) return;
    const isAnyDead = playablePets.some(isDeadPet);
    const isEachDead = playablePets.every(isDeadPet);
    setIsAllDead(isEachDead);
    if (isEachDead || !isAnyDead) setIsSomeDead(false);
    else if (healthOf(playablePets) !== healthOf(oldPlayablePets)) setIsSomeDead(true);
    setOldPlayablePets(playablePets);
  });
  const health = healthOf(playablePets);
  useEffect(() => {
    if (isFocused) check();
  }, [isFocused, health]);

  const restore = () => {
    setIsAllDead(false);
    setIsSomeDead(false);
    navigate(ROUTES.MAIN);
  };
  return (
    <>
      <CustomModal
        isVisible={isFocused && isSomeDead}
        icon={<ImageZolvard type="attention" />}
        titleText={t('playScreen.modalSomeDead.title')}
        infoText={t('playScreen.modalSomeDead.text')}
        firstButtonText={t('playScreen.modalSomeDead.button')}
        onFirstButtonClick={restore}
        secondButtonText={t('playScreen.modalSomeDead.button2')}
        onSecondButtonClick={() => setIsSomeDead(false)}
      />
      <CustomModal
        isVisible={isFocused && isAllDead}
        icon={<Animation animation="cry" style={{ width: 180 }} />}
        titleText={t('playScreen.modalAllDead.title')}
        infoText={t('playScreen.modalAllDead.text')}
        firstButtonText={t('playScreen.modalAllDead.button')}
        onFirstButtonClick={restore}
      />
    </>
  );
}
