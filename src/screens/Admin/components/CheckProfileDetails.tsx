import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { REVOKE_USER_SOCIAL_PLATFORM } from '@/api/documents/account';
import { carryOut } from '@/api/requests';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { openSocialProfile } from '@/components/players/SocialIcons/openSocialProfile';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { SocialMediaSelectItem } from '@/components/players/SocialMediaSelectItem/SocialMediaSelectItem';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
import { toastSuccess } from '@/providers/errors/toasts';
import { scale, verticalScale } from '@/theme/scaling';
import { stylesSheetTop } from '@/theme/styles';

type Props = {
  visible: boolean;
  onClose: () => void;
  selectedSocial: SocialId;
  selectedUsername: string;
  /** Empties the form. */
  reset: () => void;
};

/** Shows the account once more before it is sent for reverification. Nothing closes the sheet until that is done. */
export function CheckProfileDetails({ visible, onClose, selectedSocial, selectedUsername, reset }: Props) {
  const { t } = useTexts();
  const client = useApolloClient();
  const { isLowWindow, isFlatWindow } = useDimensions();
  const [isSending, setIsSending] = useState(false);
  const texts = 'profile.adminReverification';
  const close = () => {
    if (!isSending) onClose();
  };
  const revoke = async () => {
    setIsSending(true);
    const variables = { platform: selectedSocial.toUpperCase() as Uppercase<SocialId>, username: selectedUsername };
    await carryOut(client, REVOKE_USER_SOCIAL_PLATFORM, variables).then(
      () => {
        reset();
        onClose();
        toastSuccess(t(`${texts}.toastSuccess`));
      },
      (failure: unknown) => errorsHandler(failure, true),
    );
    setIsSending(false);
  };
  /** Never out of sight. */
  const account = (
    <SocialMediaSelectItem
      id={selectedSocial}
      text={selectedUsername}
      withLink
      onPress={() => openSocialProfile(selectedSocial, selectedUsername)}
    />
  );
  /** In a flat window it scrolls with the text, which it would leave a slit. */
  const foot = (
    <>
      {isLowWindow && <View style={styles.account}>{account}</View>}
      <ButtonsBottom
        safe
        buttonType="critical"
        title={t(`${texts}.checkModal.button1`)}
        loading={isSending}
        disabled={isSending}
        onPress={revoke}
      >
        <Button type="outline" title={t(`${texts}.checkModal.button2`)} disabled={isSending} onPress={close} />
      </ButtonsBottom>
    </>
  );
  return (
    <ModalBottom
      isVisible={visible}
      onClose={close}
      label={t(`${texts}.checkModal.title`)}
      modalHeight={isFlatWindow ? '100%' : '85%'}
      foot={!isFlatWindow && foot}
    >
      <View style={[stylesSheetTop(), styles.content]}>
        <BlockHeader
          type="emptyState"
          emptyStateIcon={!isLowWindow && <ImageZolvard type="attention" />}
          title={t(`${texts}.checkModal.title`)}
          text={t(`${texts}.checkModal.text`)}
        />
        {!isLowWindow && account}
      </View>
      {isFlatWindow && foot}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(24), paddingHorizontal: scale(20), paddingBottom: verticalScale(16) },
  account: { paddingHorizontal: scale(20), paddingBottom: 4 }, // with the card's shadow
});
