import Picture from '@assets/scenes/community-sheet.svg';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { ExplanationSheet } from '@/components/dialogs/ExplanationSheet/ExplanationSheet';
import { LinkItem } from '@/components/players/LinkItem/LinkItem';
import { getRecommendedChat } from '@/components/players/LinkItem/links';
import { deviceLanguage } from '@/i18n/i18n';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { useThemedStyles } from '@/theme/useThemedStyles';

type Props = {
  isVisible: boolean;
  onPress: () => void;
  onClose: () => void;
  /** The player wants to see it no more. */
  onSave: () => void;
};

/** Invites the player to the game's chat in the language of the phone, whatever language the game shows. */
export function ModalCommunity({ isVisible, onPress, onClose, onSave }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  return (
    <ExplanationSheet
      isVisible={isVisible}
      closeModal={onClose}
      modalHeight="95%"
      picture={<Picture />}
      title={t('communityModal.title')}
      text={t('communityModal.text')}
      buttons={
        <ButtonsBottom safe title={t('communityModal.button1')} onPress={onPress}>
          <Button
            type="text"
            title={t('communityModal.button2')}
            debouncedPress
            onPress={onSave}
            textStyles={styles.quiet}
            containerStyle={styles.centred}
          />
        </ButtonsBottom>
      }
    >
      <LinkItem type="telegram" item={getRecommendedChat(deviceLanguage() ?? '')} />
    </ExplanationSheet>
  );
}

const createStyles = (theme: ThemeName) =>
  StyleSheet.create({
    quiet: { color: themePalettes[theme].text.secondary },
    centred: { alignSelf: 'center' },
  });
