/*
 * Shows the carousel in three setups: full-width slides with dots, narrower slides with faded
 * neighbours, and a strip that scrolls without snapping. The same list of moods feeds them all.
 * The first reports its index back, and that index is shown in the sample's name.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Carousel } from '@/components/controls/Carousel/Carousel';
import { CarouselScrollView } from '@/components/controls/Carousel/CarouselScrollView';
import { ImageZolvard, type ZolvardImageType } from '@/components/controls/ImageZolvard/ImageZolvard';
import { TypoText } from '@/components/controls/TypoText/TypoText';
import { useTexts } from '@/i18n/useTexts';
import { Sample } from '../Sample';

const MOODS: ZolvardImageType[] = ['happy', 'attention', 'cry', 'redX', 'success'];

export default function Carousels() {
  const { t } = useTexts();
  // Set by the first carousel alone; each change renders the whole entry again, with new
  // renderItem functions.
  const [index, setIndex] = useState(0);
  // The cry slide repeats its text eight times to be much longer than the others, which tries out
  // CarouselScrollView. In the second carousel startIndex counts from 0, so 2 opens the third
  // slide, and 200 wide slides leave 100 of the 300 for their neighbours. The strip doubles the
  // list to ten items, so values repeat in it; boxes 100 wide in items of 110 leave a gap of 10.
  return (
    <>
      <Sample name={`slides and dots: ${index}`}>
        <Carousel
          data={MOODS}
          itemWidth={300}
          sliderWidth={300}
          height={300}
          pagination
          centredVertical
          onIndexChange={setIndex}
          renderItem={type => (
            <CarouselScrollView>
              <View style={{ alignItems: 'center' }}>
                <ImageZolvard type={type} />
                <TypoText type="BODY_MEDIUM">{t('detailedPet.headerSubtitle').repeat(type === 'cry' ? 8 : 1)}</TypoText>
              </View>
            </CarouselScrollView>
          )}
        />
      </Sample>
      <Sample name="smaller and fainter beside, opens on the third">
        <Carousel
          data={MOODS}
          itemWidth={200}
          sliderWidth={300}
          height={220}
          startIndex={2}
          inactiveSlideOpacity={0.3}
          inactiveSlideScale={0.925}
          renderItem={() => (
            <View style={{ height: 200, alignItems: 'center', justifyContent: 'center', backgroundColor: '#8099FF' }}>
              <TypoText>{t('general.KEYS.prizes')}</TypoText>
            </View>
          )}
        />
      </Sample>
      <Sample name="strip">
        <Carousel
          data={[...MOODS, ...MOODS]}
          itemWidth={110}
          height={90}
          snapEnabled={false}
          renderItem={() => (
            <View style={{ width: 100, height: 80, backgroundColor: '#9683FC' }}>
              <TypoText>{t('general.KEYS.prizes')}</TypoText>
            </View>
          )}
        />
      </Sample>
    </>
  );
}
