import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { useDimensions } from '@/providers/DimensionsProvider/DimensionsProvider';
import { errorsHandler } from '@/providers/errors/errorsHandler';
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

const HEIGHT_KEY = 'BannersCarousel.height1';
const BANNERS = [SpaceIdCard, ReferralBanner];

/** Two invitations side by side, as tall as the taller one; the height is remembered, so that nothing jumps next time. */
export function BannersCarousel({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const { windowWidth } = useDimensions();
  const [height, setHeight] = useState(0);
  const grow = (reported: number) => setHeight(known => Math.max(known, reported));

  useEffect(() => {
    AsyncStorage.getItem(HEIGHT_KEY)
      .then(stored => grow(Number(stored) || 0))
      .catch(failure => errorsHandler(failure));
  }, []);

  const getHeight = (reported: number) => {
    grow(reported);
    AsyncStorage.setItem(HEIGHT_KEY, String(reported)).catch(failure => errorsHandler(failure));
  };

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
