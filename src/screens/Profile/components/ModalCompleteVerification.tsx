import Picture from '@assets/scenes/complete-verification.svg';
import { View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { useTexts } from '@/i18n/useTexts';
import { scale } from '@/theme/scaling';
import { stylesSheetTop } from '@/theme/styles';

type Props = { isVisible: boolean; onPress: () => void; onClose: () => void; modalHeight?: number };

/** A linked account counts once a social task was done with it. */
export function ModalCompleteVerification({ isVisible, onPress, onClose, modalHeight = 600 }: Props) {
  const { t } = useTexts();
  return (
    <ModalBottom
      isVisible={isVisible}
      onClose={onClose}
      label={t('profile.socialAccountsSettings.modal.title')}
      modalHeight={modalHeight}
      foot={<ButtonsBottom safe title={t('profile.socialAccountsSettings.modal.button')} onPress={onPress} />}
    >
      <View style={[stylesSheetTop(), { paddingHorizontal: scale(20) }]}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={<Picture />}
          title={t('profile.socialAccountsSettings.modal.title')}
          text={t('profile.socialAccountsSettings.modal.text')}
        />
      </View>
    </ModalBottom>
  );
}
