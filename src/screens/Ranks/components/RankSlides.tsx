import { useState } from 'react';
import type { Rank } from '@/api/types';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CurrentLabel } from '@/components/controls/CurrentLabel/CurrentLabel';
import { MintPriceBackground } from '@/components/pets/MintPriceBackground/MintPriceBackground';
import { RankDetailedInfo } from '@/components/pets/RankDetailedInfo/RankDetailedInfo';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import type { RanksScreenConfig } from '@/navigation/routes';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { FREE_RANK, isAvailableForMint, rankFigures, rankIndexBySlug } from '@/providers/RankProvider/ranks';
import { RankSlide } from './RankSlide';

type Props = { ranks: Rank[]; screenConfig: RanksScreenConfig };

export function RankSlides({ ranks, screenConfig }: Props) {
  const { slug, showAll, selectRank, paginated, fromLootBox } = screenConfig;
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { canUsePayments } = useConfig();
  const { windowWidth } = useDimensions();
  const { navigateToMint } = useNavigation();
  const closeAnd = useCloseAnd();
  const startIndex = Math.max(rankIndexBySlug(ranks, slug), 0);
  const [index, setIndex] = useState(startIndex);
  const rank = ranks[index];

  const title = t('ranks.ranksDetailedInfoScreen.button');
  const disabled = !isAvailableForMint(rank, canUsePayments);
  const label = (shown: Rank) => {
    if (showAll) {
      if (shown.slug !== slug) return null;
      return (
        <CurrentLabel text={t('ranks.ranksDetailedInfoScreen.current')} containerStyle={{ alignSelf: 'center' }} />
      );
    }
    const hasPrice = shown.slug === FREE_RANK || isAvailableForMint(shown, canUsePayments);
    // What a box has given is free, whatever the rank costs.
    return hasPrice && <MintPriceBackground rank={fromLootBox ? null : shown} iconSize={24} withMargin={false} />;
  };
  return (
    <>
      <Carousel
        data={ranks}
        renderItem={shown => (
          <RankSlide slug={shown.slug} label={label(shown)}>
            <RankDetailedInfo
              title={t('ranks.rankLongTitle', { rank: rankTitle(shown.slug) })}
              text={shown.slug === FREE_RANK ? t('ranks.list.free.infoText') : ''}
              rankSlug={shown.slug}
              {...rankFigures(shown)}
            />
          </RankSlide>
        )}
        startIndex={startIndex}
        onIndexChange={setIndex}
        sliderWidth={windowWidth}
        fullHeight
        centredVertical
        pagination={paginated}
      />
      {selectRank && (
        <ButtonsBottom safe title={title} disabled={disabled} onPress={() => navigateToMint({ rank, goNext: true })} />
      )}
      {fromLootBox && (
        <ButtonsBottom
          safe
          title={title}
          disabled={disabled}
          onPress={() => closeAnd(() => navigateToMint({ rank, skip: true }))}
        />
      )}
    </>
  );
}
