import { MYSTERY_GAMES, type MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE, type ValueOf } from '@/api/enums';
import { PressableCard } from '@/components/controls/PressableCard/PressableCard';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import { useTexts } from '@/i18n/useTexts';
import { DuelSummary } from './DuelSummary';

type Props = { renderType: ValueOf<typeof MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE>; onPress: () => void };

const slugs = { MLG: MYSTERY_GAMES.mysteryLikes, ROYAL: MYSTERY_GAMES.nftRoyal, BOTH: undefined };

/** Reminds of what waits for the player's turn. */
export function BannerMysteryGames({ renderType, onPress }: Props) {
  const { t } = useTexts();
  const { onClick, disabled } = usePreventDoubleClick(onPress, 3000);
  const slug = slugs[renderType];
  const texts = slug ? 'oneGame' : 'more';
  return (
    <PressableCard withHaptic={false} disabled={disabled} onPress={onClick} style={{ padding: 12 }}>
      <DuelSummary
        slug={slug}
        title={t(`HomeScreen.MysteryGamesBanner.${texts}.title`)}
        text={t(`HomeScreen.MysteryGamesBanner.${texts}.text`, {
          game: slug && t(`HomeScreen.GamesBlock.games.${slug}.title`),
        })}
      />
    </PressableCard>
  );
}
