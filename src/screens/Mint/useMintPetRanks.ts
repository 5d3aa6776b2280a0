import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { Rank } from '@/api/types';
import { useHandleNavigationBack } from '@/hooks/useHandleNavigationBack';
import { useNavigation } from '@/hooks/useNavigation';
import { useOnOpen } from '@/hooks/useOnOpen';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { type RanksScreenConfig, type RouteParams, ROUTES } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useMint } from '@/providers/MintProvider/MintProvider';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { FREE_RANK, getHighestAvailableRank, isMintBonusLive } from '@/providers/RankProvider/ranks';
import { waitForNavigation } from '@/utils/delays';
import { equal } from '@/utils/records';

export function useMintPetRanks(params: RouteParams[typeof ROUTES.MINT_PET_RANKS]) {
  const { navigate, goBack, setParams } = useNavigation();
  const { canUsePayments } = useConfig();
  const { ranks, ranksLoading, ranksFailed, refetch } = useRanks();
  const { rank, setRank, editPhoto, AIImage } = useMint();
  const highestRank = getHighestAvailableRank(ranks, canUsePayments);
  const leaving = useVisibleHook();
  const bonusOffer = useVisibleHook();
  const explanation = useVisibleHook();

  // Only here would the player lose something: from a later step, the flow closes when it is done.
  const isFocused = useIsFocused();
  const { setCanGoBack } = useHandleNavigationBack({
    setModalVisible: leaving.setIsVisible,
    data: rank,
    autoSkip: !isFocused,
  });

  useOnOpen(() => void refetch());

  const choose = (chosen: Rank) => {
    if (!equal(chosen, rank)) setRank(chosen);
  };
  const chooseWay = () => navigate(ROUTES.MINT_PET_SELECT_GENERATION);
  const hasLiveBonus = (offered: Rank | null | undefined) => Boolean(offered && isMintBonusLive(offered));
  const showBonus = (offered: Rank | null | undefined) => {
    if (!offered?.mintBonus) return;
    const { mintBonus, slug } = offered;
    navigate(ROUTES.BONUS_MINT_RANKS_INFO, { screenInfo: { mintBonus, slug, withBtn: true } });
  };

  const goOn = (skipsBonus = false) => {
    if (editPhoto) navigate(ROUTES.MINT_PET_EDIT_PHOTO);
    else if (AIImage) navigate(ROUTES.MINT_SELECT_GENERATED_NFT);
    else if (skipsBonus) chooseWay();
    else if (hasLiveBonus(rank)) showBonus(rank);
    else if (hasLiveBonus(highestRank) && rank?.slug === FREE_RANK && canUsePayments) bonusOffer.open();
    else chooseWay();
  };

  const { rank: offered, skip, goNext } = params ?? {};
  const followParams = useEffectEvent(() => {
    if (goNext) {
      setParams({ goNext: false });
      navigate(editPhoto ? ROUTES.MINT_PET_EDIT_PHOTO : ROUTES.MINT_PET_SELECT_GENERATION);
    }
    if (offered) {
      setParams({ rank: null });
      choose(offered);
    }
    if (skip) {
      setParams({ skip: false });
      goOn(true);
    }
  });
  useEffect(() => followParams(), [offered, skip, goNext]);

  const showRanks = (config: RanksScreenConfig = {}) =>
    navigate(ROUTES.RANKS_DETAILED_INFO, {
      screenConfig: { showAll: false, selectRank: true, paginated: true, ...config },
    });

  return {
    ranks,
    ranksLoading,
    ranksFailed,
    refetch,
    rank,
    choose,
    goOn: () => goOn(),
    showRank: ({ slug }: Rank) => showRanks({ slug }),
    explanation,
    showRanks() {
      explanation.close();
      showRanks();
    },
    highestRank,
    isBonusOffered: bonusOffer.isVisible,
    closeOffer: bonusOffer.close,
    takeBonus() {
      bonusOffer.close();
      if (!highestRank || !hasLiveBonus(highestRank) || highestRank.slug === FREE_RANK) return chooseWay();
      setRank(highestRank);
      showBonus(highestRank);
    },
    refuseBonus() {
      bonusOffer.close();
      chooseWay();
    },
    isLeaving: leaving.isVisible,
    stay() {
      leaving.close();
      setCanGoBack(false);
    },
    async leave() {
      leaving.close();
      await waitForNavigation();
      goBack();
    },
  };
}
