import { useEffectEvent, useLayoutEffect } from 'react';
import { LoadingComponent } from '@/components/controls/LoadingComponent/LoadingComponent';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { LoadFailed } from '@/components/lists/LoadFailed/LoadFailed';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useRanks } from '@/providers/RankProvider/RankProvider';
import { RankSlides } from './components/RankSlides';

/** Ranks side by side, for whoever wants to know them or to choose one. */
export function RanksDetailedInfoScreen({ route }: ScreenProps<typeof ROUTES.RANKS_DETAILED_INFO>) {
  const { ranks, rankBySlug, ranksLoading, ranksFailed, refetch } = useRanks();
  const { screenConfig } = route.params;
  // Before anything is painted: the ranks show when they are fresh.
  const load = useEffectEvent(refetch);
  useLayoutEffect(() => void load(), []);

  const only = screenConfig.single && rankBySlug(screenConfig.slug);
  return (
    <ModalPage safe={!screenConfig.selectRank && !screenConfig.fromLootBox}>
      {ranksLoading && <LoadingComponent containerStyles={{ flex: 1 }} />}
      {ranksFailed && <LoadFailed fullPage onRetry={refetch} />}
      {!ranksLoading && !ranksFailed && <RankSlides ranks={only ? [only] : ranks} screenConfig={screenConfig} />}
    </ModalPage>
  );
}
