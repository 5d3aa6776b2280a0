/*
 * Draws the navigation header of each game in the shared list, with its options derived from the
 * game's mainTab.
 */
import { GamesNavigation } from '@/components/games/GamesNavigation/GamesNavigation';
import { useTexts } from '@/i18n/useTexts';
import { allGamesData } from '@/providers/MysteryGamesProvider/games';

/**
 * Without a mainTab there is no close icon or handler; 'WHEEL' gets the icon but is disabled and
 * handler-less; other values get both.
 */
export default function GamesHeaders() {
  const { t } = useTexts();
  return (
    <>
      {allGamesData.map(({ id, mainTab }) => (
        <GamesNavigation
          key={id}
          type={id}
          backIcon={mainTab && 'close'}
          buttonTitle={t('general.BUTTONS.createNewGame')}
          onPress={mainTab && mainTab !== 'WHEEL' ? () => {} : undefined}
          isOpacityBg={mainTab === 'WHEEL'}
          disabled={mainTab === 'WHEEL'}
          containerStyle={{ marginHorizontal: -20 }}
        />
      ))}
    </>
  );
}
