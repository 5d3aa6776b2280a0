import { NavigationSwitcher } from '@/components/controls/NavigationSwitcher/NavigationSwitcher';
import { useNavigation } from '@/hooks/useNavigation';
import { useTexts } from '@/i18n/useTexts';
import { type GameId, gameOf } from '@/providers/MysteryGamesProvider/games';
import { scale, verticalScale } from '@/theme/scaling';

type Props = {
  type: GameId;
  current: 'main' | 'history';
  /** Stands inside the header, in the colours of the light theme. */
  isInHeader?: boolean;
  disabled?: boolean;
};

/** Leads from a game to its history and back. */
export function GameTabs({ type, current, isInHeader = false, disabled }: Props) {
  const { t } = useTexts();
  const { navigate } = useNavigation();
  const { main, mainTab = 'ROUNDS', history = main } = gameOf(type);
  return (
    <NavigationSwitcher
      items={[
        { id: 'main', title: t(`HomeScreen.GamesNavigationBar.${mainTab}`) },
        { id: 'history', title: t('HomeScreen.GamesNavigationBar.HISTORY') },
      ]}
      current={current}
      onSelect={id => navigate(id === 'main' ? main : history)}
      isWide={!isInHeader}
      oneColor={isInHeader}
      disabled={disabled}
      containerStyle={!isInHeader && { marginHorizontal: scale(20), marginVertical: verticalScale(20) }}
    />
  );
}
