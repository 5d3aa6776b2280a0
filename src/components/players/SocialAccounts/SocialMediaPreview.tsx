import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Link } from '@/components/controls/Link/Link';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { SocialIcons } from '@/components/players/SocialIcons/SocialIcons';
import { type SocialId, socialProfileLink, SOCIALS } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { HostedPage } from '@/platform/hostedPage';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { scale, verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';

type Props = {
  id: SocialId;
  /** The account's name. */
  value: string;
  visible: boolean;
  isBusy: boolean;
  /** The account is the player's own. */
  successModalButton: () => void;
  handleCloseModal: () => void;
};

/** Shows a profile before its account is linked. */
export function SocialMediaPreview({ id, value, visible, isBusy, successModalButton, handleCloseModal }: Props) {
  const { t } = useTexts();
  const link = socialProfileLink(id, value);
  /** The profile that can't be shown. */
  const [missing, setMissing] = useState<string>();
  const { isLowWindow } = useDimensions();
  const canShow = !isWeb && missing !== link; // the platforms refuse to be shown within a page of the browser
  /** Never out of sight. */
  const address = !canShow && (
    <TypoText type="SUBHEAD_BIG_BOLD" textAlign="center" additionalStyles={styles.address}>
      <Link onPress={() => openUrlOrShowError(link)}>{link.replace(/^https:\/\/(www\.)?/, '')}</Link>
    </TypoText>
  );
  return (
    <ModalBottom
      isVisible={visible}
      onClose={handleCloseModal}
      label={t('socialMediaConnect.socialPreview.checkProfile')}
      modalHeight="85%"
      backdropOpacity={0.7}
      withToasts={false}
      ownScroll={canShow}
      foot={
        <>
          {isLowWindow && address}
          <ButtonsBottom
            safe
            title={t('socialMediaConnect.connectInstagramModal.addAccount')}
            loading={isBusy}
            onPress={successModalButton}
          >
            <Button
              type="outline"
              title={t('socialMediaConnect.connectInstagramModal.cancel')}
              onPress={handleCloseModal}
            />
          </ButtonsBottom>
        </>
      }
    >
      {canShow ? (
        <HostedPage uri={link} title={SOCIALS[id].text} isPrivate onError={() => setMissing(link)} />
      ) : (
        <View style={styles.profile}>
          <BlockHeader
            type="emptyState"
            emptyStateIcon={!isLowWindow && <SocialIcons slug={id} size={72} />}
            title={t('socialMediaConnect.socialPreview.checkProfile')}
            text={t('socialMediaConnect.socialPreview.takeALook').replace(/\s+/g, ' ')}
          />
          {!isLowWindow && address}
        </View>
      )}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  profile: { flexGrow: 1, justifyContent: 'center', gap: verticalScale(20), paddingHorizontal: scale(20) },
  address: { paddingHorizontal: scale(20) },
});
