import { StyleSheet } from 'react-native';
import { MYSTERY_GAMES, type MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE, type ValueOf } from '@/api/enums';
import { AT_ONCE, Raised } from '@/components/controls/Raised/Raised';
import { Touchable } from '@/components/controls/Touchable/Touchable';
import { usePreventDoubleClick } from '@/hooks/usePreventDoubleClick';
import { useTexts } from '@/i18n/useTexts';
import { type ThemeName, themePalettes } from '@/theme/palettes';
import { moderateScale } from '@/theme/scaling';
import { useThemedStyles } from '@/theme/useThemedStyles';
import { DuelSummary } from './DuelSummary';

type Props = { renderType: ValueOf<typeof MYSTERY_GAMES_CONTINUE_BANNER_RENDER_TYPE>; onPress: () => void };

const slugs = { MLG: MYSTERY_GAMES.mysteryLikes, ROYAL: MYSTERY_GAMES.nftRoyal, BOTH: undefined };

/** Reminds of what waits for the player's turn. */
export function BannerMysteryGames({ renderType, onPress }: Props) {
  const { t } = useTexts();
  const styles = useThemedStyles(createStyles);
  const { onClick, disabled } = usePreventDoubleClick(onPress, 3000);
  const slug = slugs[renderType];
  const texts = slug ? 'oneGame' : 'more';
  return (
    <Touchable {...AT_ONCE} disabled={disabled} onPress={onClick}>
      {({ pressed }) => (
        <Raised isPressed={pressed} lip={4} lipStyle={styles.lip} style={styles.card}>
          <DuelSummary
            slug={slug}
            title={t(`HomeScreen.MysteryGamesBanner.${texts}.title`)}
            text={t(`HomeScreen.MysteryGamesBanner.${texts}.text`, {
              game: slug && t(`HomeScreen.GamesBlock.games.${slug}.title`),
            })}
          />
        </Raised>
      )}
    </Touchable>
  );
}

const createStyles = (theme: ThemeName) => {
  const { background, border, shadow } = themePalettes[theme];
  const round = { borderRadius: moderateScale(12) };
  return StyleSheet.create({
    lip: { ...round, backgroundColor: shadow.default },
    card: { ...round, padding: 12, borderWidth: 1, borderColor: border.primary, backgroundColor: background },
  });
};
