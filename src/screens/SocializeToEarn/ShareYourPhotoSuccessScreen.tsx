import Picture from '@assets/scenes/share-your-photo-success.svg';
import { ScrollView, StyleSheet } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { PlayEnergy } from '@/components/players/PlayEnergy/PlayEnergy';
import { useVerifyTask } from '@/hooks/tasks/useVerifyTask';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { useUser } from '@/providers/UserProvider/UserProvider';
import { scale, verticalScale } from '@/theme/scaling';

/** The pet was shared: others look for it now, and the player may look for theirs. */
export function ShareYourPhotoSuccessScreen() {
  const { t } = useTexts();
  const { navigate, goBack, replaceBoth } = useNavigation();
  const { user } = useUser();
  const { canStartNextTask, createVerificationTaskLoading, createVerifyTask } = useVerifyTask();
  const findOthers = () =>
    createVerifyTask({
      onCompleted: () => replaceBoth(ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER),
      onNothingLeft: () => replaceBoth(ROUTES.SOCIALIZE_TO_EARN_VERIFY_USER_ERROR),
    });
  return (
    <Page>
      <NavigationBar backIcon="leftArrow" filled={false} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture />}
          title={t('socializeToEarn.shareYourPetPhoto.shareSuccess.title')}
          text={t('socializeToEarn.shareYourPetPhoto.shareSuccess.text')}
        />
        <PlayEnergy energy={user?.energy ?? 0} containerStyle={styles.energy} />
      </ScrollView>
      <ButtonsBottom
        safe
        title={t(`socializeToEarn.shareYourPetPhoto.shareSuccess.${canStartNextTask ? 'button1' : 'button3'}`)}
        loading={createVerificationTaskLoading}
        onPress={canStartNextTask ? findOthers : () => navigate(ROUTES.PLAY_TASKS_ACTIVE)}
      >
        <Button
          type="outline"
          title={t('socializeToEarn.shareYourPetPhoto.shareSuccess.button2')}
          disabled={createVerificationTaskLoading}
          onPress={goBack}
        />
      </ButtonsBottom>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: scale(20), paddingVertical: verticalScale(20) },
  energy: { marginTop: verticalScale(24) },
});
