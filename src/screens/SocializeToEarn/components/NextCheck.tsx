import { View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useVerifyTask } from '@/hooks/tasks/useVerifyTask';
import { useTexts } from '@/i18n/useTexts';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale } from '@/theme/scaling';

type Props = {
  /** The button's text while there is another check to make, and after the last. */
  next: string;
  finish: string;
};

/** What the checks have given so far, and the way on from one that has ended. */
export function NextCheck({ next, finish }: Props) {
  const { t } = useTexts();
  const { verifyTask } = usePlay();
  const { canStartNextTask, createVerificationTaskLoading, verifyActionStatusButton } = useVerifyTask();
  if (!verifyTask) return null;
  return (
    <View>
      <VerifyEnergy />
      <ButtonsBottom safe title={canStartNextTask ? next : finish} onPress={verifyActionStatusButton} />
      <ModalLoader isVisible={createVerificationTaskLoading} text={t('general.loading')} timeout={0} />
    </View>
  );
}

/** The energy that the player's checks have given so far. */
export function VerifyEnergy() {
  const { verifyTask } = usePlay();
  if (!verifyTask) return null;
  const { totalEnergyRewarded, maxEnergyReward } = verifyTask;
  return (
    <PlayEnergy
      energy={totalEnergyRewarded ?? 0}
      maxEnergy={maxEnergyReward}
      containerStyle={{ paddingHorizontal: scale(20) }}
    />
  );
}
