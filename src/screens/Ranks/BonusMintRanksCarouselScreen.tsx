import Bonus from '@assets/scenes/mint-bonus.svg';
import { useState } from 'react';
import { View } from 'react-native';
import { BlockHeader } from '@/components/controls/BlockHeader/BlockHeader';
import { ButtonsBottom } from '@/components/controls/ButtonsBottom/ButtonsBottom';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { ModalPage } from '@/components/frame/ModalPage/ModalPage';
import { MintPriceBackground } from '@/components/pets/MintPriceBackground/MintPriceBackground';
import { useCloseAnd } from '@/hooks/useCloseAnd';
import { useNavigation } from '@/hooks/useNavigation';
import { useRankTitle } from '@/hooks/useRankTitle';
import { useTexts } from '@/i18n/useTexts';
import type { ROUTES } from '@/navigation/routes';
import type { ScreenProps } from '@/navigation/screenGroup';
import { useConfig } from '@/providers/ConfigProvider/ConfigProvider';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { FREE_RANK, isAvailableForMint } from '@/providers/RankProvider/ranks';
import { verticalScale } from '@/theme/scaling';
import { BonusCards } from './components/BonusCards';
import { RankSlide } from './components/RankSlide';

/** The ranks whose mint brings something on top now. */
export function BonusMintRanksCarouselScreen({ route }: ScreenProps<typeof ROUTES.BONUS_MINT_RANKS_CAROUSEL>) {
  const { ranks } = route.params;
  const { t } = useTexts();
  const rankTitle = useRankTitle();
  const { canUsePayments } = useConfig();
  const { windowWidth } = useDimensions();
  const { navigateToMint } = useNavigation();
  const closeAnd = useCloseAnd();
  const [index, setIndex] = useState(0);

  return (
    <ModalPage title={t('MintBonusScreen.BonusMintRanksCarouselScreen.screenTitle')}>
      <Carousel
        data={ranks}
        renderItem={rank =>
          rank.mintBonus && (
            <RankSlide
              slug={rank.slug}
              label={
                (rank.slug === FREE_RANK || isAvailableForMint(rank, canUsePayments)) && (
                  <MintPriceBackground rank={rank} iconSize={24} withMargin={false} />
                )
              }
            >
              <BlockHeader type="emptyState" title={t('ranks.rankLongTitle', { rank: rankTitle(rank.slug) })} />
              <View style={{ alignSelf: 'stretch', gap: verticalScale(16) }}>
                <BonusCards
                  mintBonus={rank.mintBonus}
                  icon={<Bonus width={48} height={48} />}
                  screen="BonusMintRanksCarouselScreen"
                />
              </View>
            </RankSlide>
          )
        }
        onIndexChange={setIndex}
        sliderWidth={windowWidth}
        fullHeight
        centredVertical
        pagination
      />
      <ButtonsBottom
        safe
        title={t('MintBonusScreen.BonusMintRanksCarouselScreen.button1')}
        disabled={!ranks[index]}
        onPress={() => closeAnd(() => navigateToMint({ rank: ranks[index], skip: true }))}
      />
    </ModalPage>
  );
}
