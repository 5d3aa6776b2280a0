import { Button, type ButtonType } from '@/components/controls/Button/Button';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { useTexts } from '@/i18n/useTexts';
import { themePalettes } from '@/theme/palettes';

type Props = {
  firstButtonAction?: () => void;
  firstButtonTitle?: string;
  firstButtonType?: ButtonType;
  secondButtonAction?: () => void;
  secondButtonTitle?: string;
  /** Keeps the light theme's colours in the dark theme too. */
  isOneTheme?: boolean;
  /** For a coloured page. */
  white?: boolean;
  loading?: boolean;
};

/** The foot of a result: on to more games, and to those played. */
export function GamesHistoryButtons({
  firstButtonAction,
  firstButtonTitle,
  firstButtonType,
  secondButtonAction,
  secondButtonTitle,
  isOneTheme = false,
  white = false,
  loading = false,
}: Props) {
  const { t } = useTexts();
  return (
    <ButtonsBottom
      safe
      title={firstButtonTitle || t('general.BUTTONS.exploreMoreGames')}
      buttonType={firstButtonType}
      isOneColor={isOneTheme}
      loading={loading}
      onPress={firstButtonAction}
      containerStyle={{ backgroundColor: 'transparent' }}
    >
      <Button
        type="text"
        title={secondButtonTitle || t('general.BUTTONS.viewGamesHistory')}
        isOneColor={isOneTheme}
        loading={loading}
        debouncedPress
        onPress={secondButtonAction}
        textStyles={white && { color: themePalettes.light.text.white }}
        containerStyle={{ alignSelf: 'center' }}
      />
    </ButtonsBottom>
  );
}
