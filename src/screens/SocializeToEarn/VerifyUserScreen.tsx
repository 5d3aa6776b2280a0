import { HeaderText } from '@/components/controls/HeaderText/HeaderText';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { PetIdPage } from '@/components/pets/PetIdPage/PetIdPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { VerificationTips } from './components/VerificationTips';
import { useVerifyUser } from './useVerifyUser';

/** Shows another player's account, and takes the code of the pet that was shared there. */
export function VerifyUserScreen({ route }: ScreenProps<typeof ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER>) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { check, field, isBusy, scan, verify, tellNotFound } = useVerifyUser(route.params?.petId);
  const question = useVisibleHook();
  return (
    <PetIdPage
      texts="socializeToEarn.verifyUser"
      post={check?.socialTask}
      task={
        <HeaderText
          title={t('socializeToEarn.verifyUser.title')}
          text={t('socializeToEarn.verifyUser.text', { energy: check?.maxEnergyReward })}
          textInfo={t('socializeToEarn.verifyUser.info')}
          textInfoOnPress={() => navigate(ROUTES.HOW_TO_VERIFY_USER)}
          containerStyle={{ marginBottom: 0 }}
        />
      }
      field={field}
      isBusy={isBusy}
      onVerify={verify}
      onScan={scan}
      onNotFound={question.open}
      dialogs={
        <CustomModal
          isVisible={question.isVisible}
          icon={<ImageZolvard type="attention" />}
          titleText={t('socializeToEarn.verifyUser.modalPetIdNotFound.title')}
          infoText={t('socializeToEarn.verifyUser.modalPetIdNotFound.text')}
          firstButtonText={t('socializeToEarn.verifyUser.modalPetIdNotFound.button1')}
          onFirstButtonClick={() => {
            question.close();
            void tellNotFound();
          }}
          secondButtonText={t('socializeToEarn.verifyUser.modalPetIdNotFound.button2')}
          onSecondButtonClick={question.close}
        />
      }
    >
      {check && <VerificationTips />}
    </PetIdPage>
  );
}
