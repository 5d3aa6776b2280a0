import { StyleSheet, Text, View } from 'react-native';
import { AlertCard } from '@/components/controls/AlertCard/AlertCard';
import { Button } from '@/components/controls/Button/Button';
import { Input } from '@/components/controls/Input/Input';
import { ModalBottom } from '@/components/dialogs/ModalBottom/ModalBottom';
import { ModalLoader } from '@/components/dialogs/ModalLoader/ModalLoader';
import { useTexts } from '@/i18n/useTexts';
import { font } from '@/theme/font';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { verticalScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { confirmationScreen, useDeleteAccount } from '../useDeleteAccount';

/** The button that ends the account, and the sheet in which the player has to mean it. */
export function DeleteAccount() {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { sheet, typed, setTyped, isConfirmed, isDeleting, handleDeleteAccount } = useDeleteAccount();
  return (
    <>
      <Button
        type="text"
        title={t('profile.deleteAccount')}
        iconName="bin"
        iconColor={styles.critical.color}
        textStyles={styles.critical}
        pressedStyle={false}
        onPress={sheet.open}
        containerStyle={styles.button}
      />
      <ModalBottom
        isVisible={sheet.isVisible}
        onClose={sheet.close}
        titleText={t('profile.deleteAccountModal.title')}
        additionalText={t('profile.deleteAccountModal.description')}
        modalHeight={550}
      >
        <View style={styles.content}>
          <AlertCard text={t('createWalletInit.slider.textSlide3')} />
          <Text style={styles.phrase}>
            {t('profile.deleteAccountModal.preConfirmationPhrase')}
            <Text style={styles.word}>"{confirmationScreen}"</Text>
            {t('profile.deleteAccountModal.afterConfirmationPhrase')}
          </Text>
          <Input
            label={t('profile.deleteAccountModal.inputLabel')}
            placeholder={t('profile.deleteAccountModal.placeholder')}
            value={typed}
            onChangeText={setTyped}
            maxLength={20}
          />
          <Button
            type="critical"
            title={t('profile.deleteAccountModal.okText')}
            disabled={!isConfirmed}
            debouncedPress
            onPress={handleDeleteAccount}
          />
        </View>
        <ModalLoader isVisible={isDeleting} timeout={0} text={t('profile.deleteAccountModal.loading')} />
      </ModalBottom>
    </>
  );
}

const createStyles = (theme: ThemeName) => {
  const { text } = themePalettes[theme];
  return StyleSheet.create({
    button: { alignSelf: 'center' },
    critical: { color: text.critical },
    content: { gap: verticalScale(16) },
    phrase: { ...font({ size: 15, height: 22 }), color: text.secondary },
    word: { ...font({ size: 15, height: 22, weight: '700' }), color: text.primary },
  });
};
