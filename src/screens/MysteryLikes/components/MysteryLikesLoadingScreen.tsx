import { GameLoadingScreen } from '@/components/games/GameLoading/GameLoadingScreen';
import { useTexts } from '@/i18n/useTexts';

/** What the player reads before the first picture and after the last. */
export function MysteryLikesLoadingScreen({ type }: { type: 'prepare' | 'complete' }) {
  const { t } = useTexts();
  const text = `HomeScreen.MysteryLikes.MysteryLikesLoadingScreen.${type}` as const;
  return (
    <GameLoadingScreen
      type="MysteriousLikes"
      animationName="joinGame"
      title={t(`${text}.title`)}
      text={t(`${text}.text`)}
    />
  );
}
