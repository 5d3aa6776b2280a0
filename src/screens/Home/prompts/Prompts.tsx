import type { ReactNode } from 'react';
import { MYSTERY_GAMES } from '@/api/enums';
import { useNavigation } from '@/hooks/useNavigation';
import { ROUTES } from '@/navigation/routes';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { BannerMysteryGames } from './BannerMysteryGames';
import { BannerStrip } from './BannerStrip';
import { BannerUpdate } from './BannerUpdate';
import { ModalDailyRewards } from './ModalDailyRewards';
import { MysteryGamesContinueModal } from './MysteryGamesContinueModal';
import { PromotionBanner } from './PromotionBanner';
import { PromotionSheet } from './PromotionSheet';
import { useContinueGames } from './useContinueGames';
import { useDailyRewards } from './useDailyRewards';
import { usePromotion } from './usePromotion';
import { useUpdateBanner } from './useUpdateBanner';

type Props = {
  /** Whether this visit has found out which duels wait for the player. */
  areGamesSettled: boolean;
  /** The last visit that did. */
  settledVisit: object | undefined;
  onBannerHeight: (height: number) => void;
};

/** What comes up over Home by itself, one after another: rewards, a new version, unfinished games, a promotion. */
export function Prompts({ areGamesSettled, settledVisit, onBannerHeight }: Props) {
  const { navigate } = useNavigation();
  const { isFlatWindow } = useDimensions();
  const rewards = useDailyRewards();
  const update = useUpdateBanner();
  const { renderType, choice, goOn } = useContinueGames(settledVisit);
  const { promotion, hasBanner, pressBanner, isSheetVisible, closeSheet } = usePromotion(
    areGamesSettled && !renderType && rewards.isOver,
  );

  const findBanner = (): { id: string; content: ReactNode } | undefined => {
    if (update.isVisible) {
      const open = () => {
        update.close();
        navigate(ROUTES.UPDATE_APP);
      };
      return { id: 'update', content: <BannerUpdate onPress={open} onCloseButton={update.close} /> };
    }
    if (renderType) {
      const open = () => {
        if (renderType === 'BOTH') choice.open();
        else goOn(renderType === 'MLG' ? MYSTERY_GAMES.mysteryLikes : MYSTERY_GAMES.nftRoyal);
      };
      return { id: 'games', content: <BannerMysteryGames renderType={renderType} onPress={open} /> };
    }
    if (promotion && hasBanner) {
      return { id: promotion.id, content: <PromotionBanner promotion={promotion} onPress={pressBanner} /> };
    }
    return undefined;
  };

  return (
    <>
      <BannerStrip banner={isFlatWindow ? undefined : findBanner()} onHeight={onBannerHeight} />
      {rewards.news && <ModalDailyRewards {...rewards.news} isVisible={rewards.isVisible} onClose={rewards.close} />}
      <MysteryGamesContinueModal isVisible={choice.isVisible} onClose={choice.close} onChoose={goOn} />
      {promotion && <PromotionSheet promotion={promotion} isVisible={isSheetVisible} onClose={closeSheet} />}
    </>
  );
}
