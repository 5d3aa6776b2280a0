import Picture from '@assets/scenes/passcode-welcome.svg';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { NavigationBar } from '@/components/frame/NavigationBar/NavigationBar';
import { OfferPage } from '@/components/frame/OfferPage/OfferPage';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { ROUTES } from '@/navigation/routes';
import { themePalettes } from '@/theme/palettes';
import { useTheme } from '@/theme/ThemeProvider';

/** Offers a passcode; inside another screen, `hide` puts the offer aside. */
export function PassCodeWelcome({ hide }: { hide?: () => void }) {
  const { t } = useTexts();
  const { push, replace } = useNavigation();

  const enable = () => {
    if (!hide) return replace(ROUTES.PASSCODE_NEW);
    hide();
    push(ROUTES.PASSCODE_NEW);
  };

  return (
    <OfferPage
      bar={<NavigationBar filled={false} backIcon onBack={hide} title={t('passcode.passcode')} />}
      picture={<Picture />}
      title={t('passcode.welcome.title')}
      text={t('passcode.welcome.subTitle')}
    >
      <ButtonsBottom safe title={t('general.BUTTONS.enableNow')} onPress={enable}>
        {hide && <MaybeLater onPress={hide} />}
      </ButtonsBottom>
    </OfferPage>
  );
}

export function MaybeLater({ onPress, disabled }: { onPress: () => void; disabled?: boolean }) {
  const { t } = useTexts();
  const { theme } = useTheme();
  return (
    <Button
      type="text"
      debouncedPress
      title={t('general.BUTTONS.maybeLater')}
      onPress={onPress}
      disabled={disabled}
      containerStyle={styles.later}
      textStyles={{ color: themePalettes[theme].text.secondary }}
    />
  );
}

const styles = StyleSheet.create({ later: { alignSelf: 'center' } });
