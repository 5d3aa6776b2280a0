import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { useSaveHeight } from '@/hooks/useSaveHeight';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { scale } from '@/theme/scaling';
import { ReferralBanner } from './ReferralBanner';
import { SpaceIdCard } from './SpaceIdCard';

export type BannerProps = {
  /** Told the card's height whenever it is laid out. */
  getHeight?: (height: number) => void;
  itemWidth?: number;
  minHeight?: number;
  containerStyle?: StyleProp<ViewStyle>;
};

const BANNERS = [SpaceIdCard, ReferralBanner];

/** Two invitations side by side, as tall as the taller one; the height is remembered, so that nothing jumps next time. */
export function BannersCarousel({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { windowWidth } = useDimensions();
  const { height, getHeight } = useSaveHeight('BannersCarousel.height1');
  const itemWidth = windowWidth - scale(40);
  return (
    <View style={containerStyle}>
      <Carousel
        pagination
        containerStyle={{ paddingBottom: 0 }}
        data={BANNERS}
        sliderWidth={windowWidth}
        itemWidth={itemWidth}
        renderItem={Banner => <Banner getHeight={getHeight} itemWidth={itemWidth - scale(12)} minHeight={height} />}
      />
    </View>
  );
}
