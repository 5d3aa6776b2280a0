import { StyleSheet, View } from 'react-native';
import type { User } from '@/api/types';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ImageZolvard } from '@/components/controls/ImageZolvard/ImageZolvard';
import { Input } from '@/components/controls/Input/Input';
import { Link } from '@/components/controls/Link/Link';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { CustomModal } from '@/components/dialogs/CustomModal/CustomModal';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import type { SocialId } from '@/components/players/SocialIcons/socials';
import { useTexts } from '@/i18n/useTexts';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { verticalScale } from '@/theme/scaling';
import { isWeb } from '@/utils/env';
import { ConnectInstagram } from './ConnectInstagram';
import { FacebookInfo } from './FacebookInfo';
import { PLATFORMS } from './platforms';
import { SocialMediaItem } from './SocialMediaItem';
import { SocialMediaPreview } from './SocialMediaPreview';
import { useConnectSocial } from './useConnectSocial';

type Props = {
  id: SocialId;
  onCompletedLinking?: (player: User) => void;
  /** Told when the connect sheet opens and closes, where the row itself stands on a sheet. */
  onSheet?: (isOpen: boolean) => void;
};

/** The row of a platform, with the ways to link an account there and to unlink it. */
export function ConnectSocial({ id, onCompletedLinking, onSheet }: Props) {
  const { t } = useTexts();
  const account = useConnectSocial(id, onCompletedLinking, onSheet);
  const { username, error, sheet, preview, question } = account;
  const { texts } = PLATFORMS[id];
  return (
    <View>
      <SocialMediaItem id={id} onConnectPress={sheet.open} onDisconnectPress={question.open} />
      <ModalBottom
        isVisible={sheet.isVisible}
        onClose={sheet.close}
        withArrow={Boolean(onSheet)}
        swipeDirection={onSheet ? ['down', 'right'] : 'down'}
        animation={onSheet && { animationIn: 'slideInRight', animationOut: 'slideOutRight' }}
        modalHeight={isWeb ? 440 : '55%'}
        backdropOpacity={0.7}
        titleText={t(`${texts}.title`)}
        foot={
          <ButtonsBottom safe title={t(`${texts}.button`)} disabled={!account.canConnect} onPress={preview.open}>
            {id === 'instagram' && <ConnectInstagram onCompletedLinking={account.finish} />}
            <Terms />
          </ButtonsBottom>
        }
      >
        <Input
          label={t(`${texts}.label`)}
          placeholder={t(`${texts}.placeHolder`)}
          value={username}
          onChangeText={account.changeUsername}
          error={error}
        />
        {id === 'facebook' && <FacebookInfo />}
        <SocialMediaPreview
          id={id}
          value={username}
          visible={preview.isVisible}
          isBusy={account.isBusy}
          successModalButton={account.link}
          handleCloseModal={preview.close}
        />
      </ModalBottom>
      <CustomModal
        isVisible={question.isVisible}
        icon={<ImageZolvard type="cry" />}
        titleText={t('socialMediaConnect.errors.disconnect.title')}
        infoText={t('socialMediaConnect.errors.disconnect.text')}
        firstButtonType="critical"
        firstButtonText={t('socialMediaConnect.errors.disconnect.button1')}
        onFirstButtonClick={account.unlink}
        secondButtonText={t('socialMediaConnect.errors.disconnect.button2')}
        onSecondButtonClick={question.close}
      />
      <ModalLoader isVisible={account.isBusy} text={t('general.loading')} />
    </View>
  );
}

function Terms() {
  const { t } = useTexts();
  const { config } = useConfig();
  const open = (address?: string | null) => () => {
    if (address) void openUrlOrShowError(address);
  };
  return (
    <TypoText type="BODY_LITTLE" additionalStyles={styles.terms}>
      {t('socialMediaConnect.modalTerms.start')}
      <Link onPress={open(config?.privacyPolicyUrl)}>{t('socialMediaConnect.modalTerms.privacyPolicy')}</Link>
      {t('socialMediaConnect.modalTerms.and')}
      <Link onPress={open(config?.termsOfUseUrl)}>{t('socialMediaConnect.modalTerms.termOfUse')}</Link>
    </TypoText>
  );
}

const styles = StyleSheet.create({ terms: { marginTop: verticalScale(4) } });
