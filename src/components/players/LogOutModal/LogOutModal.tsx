import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { useTexts } from '@/i18n/useTexts';
import { useUser } from '@/providers/UserProvider/UserProvider';

type Props = { isVisible: boolean; onClose: () => void };

/** Asks whether the player means to log out. */
export function LogOutModal({ isVisible, onClose }: Props) {
  const { t } = useTexts();
  const { logout } = useUser();
  return (
    <CustomModal
      isVisible={isVisible}
      icon={<ImageZolvard type="cry" />}
      titleText={t('profile.logOutModal.title')}
      infoText={t('profile.logOutModal.description')}
      firstButtonText={t('profile.logOutModal.okText')}
      firstButtonType="outline"
      onFirstButtonClick={() => {
        onClose();
        void logout();
      }}
      secondButtonText={t('profile.logOutModal.cancelText')}
      onSecondButtonClick={onClose}
    />
  );
}
