import { StyleSheet, View } from 'react-native';
import type { MysteryGame } from '@/api/types';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { onDemand } from '@/components/frame/OnDemand/onDemand';
import { useVisibleHook } from '@/hooks/useVisibleHook';
import { useTexts } from '@/i18n/useTexts';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';
import { useGamesBlock } from '../useGamesBlock';
import { GameBannerBig } from './GameBannerBig';
import { GameBannerSmall } from './GameBannerSmall';
import { HomeBlock } from './HomeBlock';

const ModalCompetitiveGames = onDemand(async () => (await import('./ModalCompetitiveGames')).ModalCompetitiveGames);
const ModalGameComingSoon = onDemand(async () => (await import('./ModalGameComingSoon')).ModalGameComingSoon);

/** Up to this width, a screen shows one game at a time. */
const SMALL_WIDTH = 360;

type Props = {
  games: readonly MysteryGame[] | undefined;
  /** The player waits for them to be loaded anew. */
  isLocked: boolean;
  /** Given when they couldn't be loaded. */
  onRetry?: () => unknown;
};

/** The games against other players. */
export function GamesBlock({ games, isLocked, onRetry }: Props) {
  const { t } = useTexts();
  const { windowWidth } = useDimensions();
  const { cards, comingSoon } = useGamesBlock(games, isLocked);
  const about = useVisibleHook();
  const isSmall = windowWidth <= SMALL_WIDTH;
  const itemWidth = windowWidth - scale(40);
  return (
    <>
      <HomeBlock
        title={t('HomeScreen.GamesBlock.header')}
        onInfo={about.open}
        onRetry={onRetry}
        height={isSmall ? 200 : 384}
        style={isSmall ? styles.slides : styles.block}
      >
        {isSmall ? (
          <Carousel
            pagination
            containerStyle={styles.carousel}
            data={cards}
            sliderWidth={windowWidth}
            itemWidth={itemWidth}
            renderItem={card => <GameBannerBig {...card} width={itemWidth - scale(12)} />}
          />
        ) : (
          <View style={styles.grid}>
            {cards.map((card, index) => (
              <GameBannerSmall key={card.id} index={index} {...card} />
            ))}
          </View>
        )}
      </HomeBlock>
      <ModalCompetitiveGames isVisible={about.isVisible} onClose={about.close} />
      <ModalGameComingSoon isVisible={comingSoon.isVisible} onClose={comingSoon.close} />
    </>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: 24 },
  slides: { marginBottom: 16 },
  carousel: { paddingBottom: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginHorizontal: scale(20) },
});
