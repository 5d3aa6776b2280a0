import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Input } from '@/components/controls/Input/Input';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useQrCodeScanner } from '@/components/frame/QrCodeScanner/useQrCodeScanner';
import { useTexts } from '@/i18n/useTexts';
import { Links } from '@/navigation/links';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { openUrlOrShowError } from '@/providers/errors/openUrlOrShowError';
import { scale, verticalScale } from '@/theme/scaling';
import { type ReferralModalProps, useReferralModal } from '../useReferralModal';

export function ReferralModal(props: ReferralModalProps) {
  const { t } = useTexts();
  const { config } = useConfig();
  const entry = useReferralModal(props);
  const { scanButton, scannerModal } = useQrCodeScanner('referral', entry.scanAction, entry.stopWaiting);

  const readMore = () => {
    if (config?.knowledgeBaseUrl) void openUrlOrShowError(config.knowledgeBaseUrl + Links.applyReferral);
  };

  return (
    <ModalBottom
      isVisible={props.isVisible}
      onClose={entry.handleClose}
      modalHeight={500}
      titleText={t('referrals.referrerModal.title')}
      additionalText={t('referrals.referrerModal.text')}
      foot={
        <ButtonsBottom safe title={t('referrals.referrerModal.button')} disabled={!entry.code} onPress={entry.submit} />
      }
    >
      <View style={styles.content}>
        <Input
          label={t('referrals.referrerModal.label')}
          placeholder={t('referrals.referrerModal.placeHolder')}
          autoCapitalize="characters"
          value={entry.code.toUpperCase()}
          onChangeText={entry.onTextChange}
          error={entry.error}
          component={scanButton()}
        />
        <View style={styles.more}>
          <TypoText type="BODY_SMALL">{t('referrals.referrerModal.noCode')}</TypoText>
          <Button type="text" size="md" title={t('referrals.referrerModal.apply')} onPress={readMore} />
        </View>
      </View>
      <ModalLoader isVisible={entry.isBusy} />
      {scannerModal()}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  content: { gap: verticalScale(16) },
  more: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: scale(4) },
});
