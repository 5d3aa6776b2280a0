import Picture from '@assets/scenes/info-multiple-heal-up.svg';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  isVisible: boolean;
  closeModal: () => void;
  primaryActionModal: () => void;
  secondaryActionModal?: () => void;
};

/** What feeding several pets at once means. */
export function ModalCollectionMultiplePetsHealUpInfo({
  isVisible,
  closeModal,
  primaryActionModal,
  secondaryActionModal,
}: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={closeModal}
      modalHeight="95%"
      picture={<Picture />}
      title={t('detailedPet.health.infoMultipleHealUp.title')}
      text={t('detailedPet.health.infoMultipleHealUp.text')}
      buttons={
        <ButtonsBottom
          safe
          title={t('detailedPet.health.infoMultipleHealUp.primaryButton')}
          onPress={primaryActionModal}
        >
          {secondaryActionModal && (
            <Button
              type="text"
              size="md"
              title={t('detailedPet.health.infoMultipleHealUp.secondaryButton')}
              onPress={secondaryActionModal}
              containerStyle={styles.second}
              textStyles={styles.secondText}
            />
          )}
        </ButtonsBottom>
      }
    />
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    second: { alignSelf: 'center' },
    secondText: { color: themePalettes[theme].text.secondary },
  });
