import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { HeaderText } from '@/components/controls/HeaderText/HeaderText';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { useImagePicker } from '@/components/dialogs/ImagePicker/useImagePicker';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { Page } from '@/components/frame/Page/Page';
import { useNavigation } from '@/hooks/useNavigation';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesContainerWithBorderDefault } from '@/theme/styles';
import { useTheme } from '@/theme/ThemeProvider';
import { isDesktop } from '@/utils/env';
import { ColorPicker } from './components/ColorPicker';
import { CreationModalContent } from './components/CreationModalContent';
import { ModalShareYourPhoto } from './components/ModalShareYourPhoto';
import { PetCardIdNew } from './components/PetCardIdNew';
import { ShareYourSocialBlock } from './components/ShareYourSocialBlock';
import { Unseen } from './components/Unseen';
import { useSharedTask } from './useSharedTask';
import { useTemplateColors } from './useTemplateColors';

/** The work of the share task: a card to post, and all that has to stand beside it. */
export function ShareYourPhotoScreen() {
  const { playablePets, petsFailed } = usePlay();
  const [isReady, setIsReady] = useState(false);
  if (!isReady && (playablePets || petsFailed)) setIsReady(true);
  return isReady ? <Sharing /> : <LoadingComponent fullPage />;
}

function Sharing() {
  const { t } = useTexts();
  const { theme } = useTheme();
  const { navigate } = useNavigation();
  const latestTask = useSharedTask();
  const maxEnergyReward = usePlay().socialTask?.maxEnergyReward;
  const { templateColor } = useTemplateColors();
  const card = useRef<View>(null);
  const dialog = useVisibleHook();
  const source = useVisibleHook();
  const { image, openCameraOrFromGallery, pickFromGallery, renderCameraPermissions } = useImagePicker();

  const compose = useEffectEvent(({ uri, type }: NonNullable<typeof image>) => {
    source.close();
    dialog.close();
    navigate(ROUTES.SOCIALIZE_TO_EARN_CREATE_SHARE_PHOTO, { uri, type: type ?? null });
  });
  useEffect(() => {
    if (image) compose(image);
  }, [image]);

  return (
    <Page>
      <NavigationBar backIcon="close" />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <HeaderText
          title={t('socializeToEarn.shareYourPetPhoto.title')}
          energy={maxEnergyReward}
          text={latestTask ? t(`socializeToEarn.shareYourPetPhoto.texts.${latestTask.platform}`) : undefined}
          textInfo={t('socializeToEarn.shareYourPetPhoto.info')}
          textInfoOnPress={() => navigate(ROUTES.HOW_TO_SOCIALIZE_TO_EARN)}
          containerStyle={styles.header}
        />
        {latestTask && (
          <ShareYourSocialBlock platform={latestTask.platform} platformUsername={latestTask.platformUsername} />
        )}
        <View style={[stylesContainerWithBorderDefault(theme), styles.box]}>
          <PetCardIdNew task={latestTask} templateColor={templateColor} />
          <ColorPicker />
        </View>
      </ScrollView>
      <Unseen ref={card}>
        <PetCardIdNew task={latestTask} templateColor={templateColor} tiktok={latestTask?.platform === 'TIKTOK'} />
      </Unseen>
      <ButtonsBottom
        safe
        title={t('socializeToEarn.shareYourPetPhoto.button')}
        disabled={!latestTask}
        onPress={dialog.open}
      />
      <ModalShareYourPhoto
        isVisible={dialog.isVisible}
        setIsVisible={dialog.setIsVisible}
        picture={card}
        handleOpenEditor={isDesktop ? pickFromGallery : source.open}
      >
        <ModalBottom
          isVisible={source.isVisible}
          onClose={source.close}
          modalHeight={400}
          titleText={t('socializeToEarn.shareYourPetPhoto.selectCreationMethod')}
        >
          <CreationModalContent onPress={openCameraOrFromGallery} />
          {renderCameraPermissions(() => openCameraOrFromGallery('camera'))}
        </ModalBottom>
      </ModalShareYourPhoto>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16), paddingHorizontal: scale(20), paddingBottom: verticalScale(16) },
  header: { marginBottom: 0 },
  box: { gap: verticalScale(16) },
});
