import Download from '@assets/scenes/share-option-download.svg';
import Edit from '@assets/scenes/share-option-edit.svg';
import Template from '@assets/scenes/share-option-template.svg';
import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { ButtonCard } from '@/components/controls/ButtonCard/ButtonCard';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ClickableCard } from '@/components/controls/ClickableCard/ClickableCard';
import { ICON_NAMES } from '@/components/controls/Icon/Icon';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useIsInFront } from '@/hooks/useIsInFront';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { usePlay } from '@/providers/PlayProvider/PlayProvider';
import { scale, verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';
import { useShareDialog } from './useShareDialog';
import { useSharing } from './useSharing';

type Props = {
  isVisible: boolean;
  setIsVisible: (value: boolean) => void;
  /** What is drawn into the picture that leaves the game. */
  picture: RefObject<View | null>;
  /** Of the picture, in pixels, see `capturePicture`. */
  pictureWidth?: number;
  /** Leads to a photo of the player's own. With it, the sheet offers all ways to share; without, only this picture. */
  handleOpenEditor?: () => void;
  children?: ReactNode;
};

/** Lets the player take a picture of the pet out of the game, and say that it was posted. */
export function ModalShareYourPhoto({
  isVisible,
  setIsVisible,
  picture,
  pictureWidth,
  handleOpenEditor,
  children,
}: Props) {
  const { t } = useTexts();
  const { push } = useNavigation();
  const hasCode = Boolean(usePlay().socialTask?.latestTask); // nobody could verify a picture without it
  const isInFront = useIsInFront(); // who comes back from posting may come by a notification, to another screen
  const isOpen = isVisible && hasCode && isInFront;
  const close = () => setIsVisible(false);
  const post = useShareDialog(isOpen, close);
  const { busy, download, share, renderPermissions } = useSharing(picture, isOpen, pictureWidth);
  const loadingText = t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.loading');
  return (
    <ModalBottom
      isVisible={isOpen}
      onClose={close}
      modalHeight={handleOpenEditor ? 750 : 450}
      titleText={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.title')}
      foot={
        <View>
          <AlertCard text={t('socializeToEarn.shareYourPetPhoto.alert')} containerStyle={styles.alert} />
          <ButtonsBottom
            safe
            title={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.submit')}
            loading={post.busy !== undefined}
            loadingText={
              post.busy === 'marking' ? t('socializeToEarn.shareYourPetPhoto.petIdVisibleLoading') : undefined
            }
            onPress={post.confirm}
          />
        </View>
      }
    >
      {handleOpenEditor ? (
        <View style={styles.cards}>
          <ClickableCard
            icon={<Template width={32} height={32} />}
            title={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.shareTemplate.title')}
            text={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.shareTemplate.text')}
            debouncedPress
            onPress={() => {
              close();
              push(ROUTES.SOCIALIZE_TO_EARN_CREATE_SHARE_TEMPLATE);
            }}
          />
          <ClickableCard
            icon={<Edit width={32} height={32} />}
            title={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.editToShare.title')}
            text={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.editToShare.text')}
            debouncedPress
            onPress={handleOpenEditor}
          />
          <ClickableCard
            icon={<Download width={32} height={32} />}
            title={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.downloadPetId.title')}
            text={t('socializeToEarn.shareYourPetPhoto.modalShareYourPhoto.downloadPetId.text')}
            loading={busy.download}
            loadingText={loadingText}
            debouncedPress
            onPress={download}
          />
        </View>
      ) : (
        <View style={styles.buttons}>
          <ButtonCard
            iconName={ICON_NAMES.DOWNLOAD}
            title={t('socializeToEarn.shareYourPetPhoto.download')}
            loading={busy.download}
            loadingText={loadingText}
            debouncedPress
            onPress={download}
          />
          {!isWeb && (
            <ButtonCard
              iconName={ICON_NAMES.SHARE}
              title={t('socializeToEarn.shareYourPetPhoto.share')}
              loading={busy.share}
              loadingText={loadingText}
              debouncedPress
              onPress={share}
            />
          )}
        </View>
      )}
      <CustomModal
        isVisible={post.isAsked}
        icon={<ImageZolvard type="attention" />}
        titleText={t('socializeToEarn.shareYourPetPhoto.modalPetIdVisible.title')}
        infoText={t('socializeToEarn.shareYourPetPhoto.modalPetIdVisible.text')}
        firstButtonText={t('socializeToEarn.shareYourPetPhoto.modalPetIdVisible.button1')}
        onFirstButtonClick={post.mark}
        secondButtonText={t('socializeToEarn.shareYourPetPhoto.modalPetIdVisible.button2')}
        onSecondButtonClick={post.checkAgain}
      />
      {renderPermissions()}
      {children}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  cards: { gap: verticalScale(16) },
  buttons: { flexDirection: 'row', gap: scale(12) },
  alert: { marginHorizontal: scale(20) },
});
